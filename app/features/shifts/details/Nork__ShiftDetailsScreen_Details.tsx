/*
 * Lays out the body of the shift details as a fixed sequence of sections and puts the menu button
 * into the page header. It holds no state: each section gets the shift, or just the part it needs,
 * and several of them render nothing when they have nothing to show.
 */
import { Assignee } from '#/features/shifts/Assignee';
import { DateAndTime } from '#/features/shifts/DateAndTime';
import { ClientNotes } from '#/features/shifts/details/ClientNotes';
import { Nork__ShiftDetailsScreen_RightButton } from '#/features/shifts/details/Nork__ShiftDetailsScreen_RightButton';
import { Note } from '#/features/shifts/details/Note';
import { OtherInfo } from '#/features/shifts/details/OtherInfo';
import { PartnerNotes } from '#/features/shifts/details/PartnerNotes';
import { RequestRows } from '#/features/shifts/details/RequestRows';
import { StatusIndicator } from '#/features/shifts/details/StatusIndicator';
import { TaskLists } from '#/features/shifts/details/TaskLists';
import { JobSiteInfo } from '#/features/shifts/JobSiteInfo';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { useHeader } from '#/navigation/api/useHeader';

export function Nork__ShiftDetailsScreen_Details({ shift }: { shift: FullShift }) {
  // The button travels through the header hook instead of the returned tree, and it is created
  // anew on each render, so it carries the shift of that render.
  useHeader({ right: <Nork__ShiftDetailsScreen_RightButton shift={shift} /> });
  return (
    <>
      <Assignee assignee={shift.assignee} />
      <DateAndTime shift={shift} />
      <OtherInfo shift={shift} />
      <JobSiteInfo jobSite={shift.jobSite} />
      <ClientNotes shift={shift} />
      <TaskLists shiftId={shift.id} checklistAssignments={shift.checklistAssignments} />
      <StatusIndicator shift={shift} />
      <RequestRows shift={shift} />
      <PartnerNotes partners={shift.shiftPartners} />
      <Note shift={shift} />
    </>
  );
}
