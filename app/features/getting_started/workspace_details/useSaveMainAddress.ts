import { useRef } from 'react';
import { useCreateJobSite, useUpdateJobSite } from '#/features/company/JobSiteOperations';
import { useUpdateSchedule } from '#/features/company/ScheduleOperations';
import { JobSitesQuery } from '#/form/pickers/JobSitesQueries';
import type { FullSchedule } from '#/graphql/fragments/schedules.generated';
import { useServerCheck } from '#/graphql/useServerCheck';

const name = 'Main';

type Place = { address: string; geoLat: number; geoLong: number };

/** Puts a place into the schedule's default job site, which is created if there is none. */
export function useSaveMainAddress({ id: scheduleId, defaultJobSite }: FullSchedule) {
  const check = useServerCheck();
  const [createJobSite] = useCreateJobSite();
  const [updateJobSite] = useUpdateJobSite();
  const [updateSchedule] = useUpdateSchedule();
  /** Where this form has tried to put it. The address may be corrected before it becomes the schedule's. */
  const triedAt = useRef<string[]>([]);

  return async function save(place: Place, onSaved: () => void) {
    const move = (jobSiteId: string, onCompleted: () => void) =>
      updateJobSite({ variables: { input: { jobSiteId, ...place } }, onCompleted });
    if (defaultJobSite) return move(defaultJobSite.id, onSaved);

    // An earlier attempt may have got this far before the connection was lost or the application ended.
    const sites = await check(JobSitesQuery, { filter: { keyword: name } });
    if (!sites) return;
    // Another one of that name is the owner's own.
    const siteAt = (...addresses: string[]) =>
      sites.jobSites?.edges?.find(
        (edge) => edge?.node?.name === name && addresses.includes(edge.node.address),
      )?.node;

    let linking: Promise<void> | undefined;
    const link = (defaultJobSiteId?: string) => {
      linking = updateSchedule({
        variables: { input: { scheduleId, defaultJobSiteId } },
        onCompleted: onSaved,
      });
    };
    const made = siteAt(place.address);
    const misplaced = siteAt(...triedAt.current);
    if (made) link(made.id);
    else {
      triedAt.current.push(place.address);
      if (misplaced) await move(misplaced.id, () => link(misplaced.id));
      else
        await createJobSite({
          variables: { input: { name, ...place, scheduleIds: [] } },
          onCompleted: (created) => link(created?.id),
        });
    }
    await linking;
  };
}
