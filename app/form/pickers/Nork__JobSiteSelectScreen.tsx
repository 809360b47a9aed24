/*
 * Chooses one job site from a remote list that can be searched by keyword and limited to one
 * schedule. The query object joins the shared job site query to the variables and to the rules for
 * labels and comparison, and Make turns it into the select field. The screen reads its inputs,
 * sets up the header and passes the pressed option straight to select.
 */
import { StyleSheet, View } from 'react-native';
import { JobSiteSummary } from '#/form/pickers/JobSiteSummary';
import { JobSitesNorkableQuery } from '#/form/pickers/JobSitesQueries';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import { Nork__JobSitesScreen_Empty } from '#/form/pickers/Nork__JobSitesScreen_Empty';
import { Selectable } from '#/form/pickers/Selectable';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { Body } = Nork__UI_Text;

const Styles = StyleSheet.create({
  noneContainer: { height: 64, justifyContent: 'center' },
  jobSiteContainer: { minHeight: 92, justifyContent: 'center' },
});

/** Without a search and a schedule there is no filter at all: that is the list which other screens show. */
function makeVariables(keyword?: string, scheduleIds?: string[]) {
  if (keyword === undefined && scheduleIds === undefined) return {};
  // Only blanks count as no keyword, but other text goes on untrimmed. With "bay" and schedule "7"
  // this gives { filter: { keyword: "bay", scheduleIds: ["7"] } }.
  return { filter: { keyword: keyword?.trim() ? keyword : undefined, scheduleIds } };
}

const JobSiteSelectableQuery = {
  ...JobSitesNorkableQuery,
  makeVariables,
  Item: Selectable.ofRecords<JobSite>(({ name }) => name),
};

/**
 * Made once at module level: a field made during render would be a new component type each time,
 * and React would remount it.
 */
const JobSiteSelectField = Nork__Form_RemoteDataSelectField.Make(JobSiteSelectableQuery);

/**
 * Takes the record itself as its props, which is why the caller spreads the job site.
 */
function JobSiteRow(jobSite: JobSite) {
  return (
    <View style={Styles.jobSiteContainer}>
      <JobSiteSummary jobSite={jobSite} />
    </View>
  );
}

function NoneRow({ label }: { label: string }) {
  return (
    <View style={Styles.noneContainer}>
      <Body>{label}</Body>
    </View>
  );
}

/** Chooses a job site for a form. */
function JobSiteSelectScreen() {
  const { inputs, select } = usePickerScreen('JOB_SITE_SELECT_SCREEN');
  const { title, value, allowNone, noneLabel = t('none'), schedule } = inputs;
  // A hook runs inside this argument, so the line must stay unconditional. It gives undefined to
  // someone who may not add, and then the header has no Add button.
  usePickerHeader(title, { onAdd: Nork__JobSitesScreen_Empty.useAddJobSite(schedule) });
  return (
    <JobSiteSelectField.SingleSelect
      extraVariables={schedule && [schedule.id]}
      value={value}
      allowNone={allowNone}
      renderItem={(jobSite) => (jobSite ? <JobSiteRow {...jobSite} /> : <NoneRow label={noneLabel} />)}
      onSelect={select}
      guidelineComponent={<Nork__UI_InfoGuidelineRow.JobSite />}
      emptyComponent={(keyword) => <Nork__JobSitesScreen_Empty searchKeyword={keyword} schedule={schedule} />}
    />
  );
}

export const Nork__JobSiteSelectScreen = Object.assign(JobSiteSelectScreen, {
  JobSiteSelectField,
  JobSiteSelectableQuery,
  Styles,
});
