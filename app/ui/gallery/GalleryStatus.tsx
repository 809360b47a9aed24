/*
 * Shows labels, badges, check marks, progress bars, query states and error screens with fixed
 * sample data. Two tables drive part of the page: labels pairs a component with the states it can
 * show, and queries holds ready-made query results. Both are walked with Object.entries, so a new
 * entry becomes a new block, titled with its key, without a change to the component. QueryView
 * gets plain objects here, so its states stand still and no request is needed to see them.
 */
import { View } from 'react-native';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Block, Side } from '#/ui/gallery/Blocks';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { AnimatedProgressBinding } from '#/ui/status/AnimatedProgressBinding';
import { Nork__UI_Badge } from '#/ui/status/Nork__UI_Badge';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

const {
  BaseLabel,
  LeaveStateLabel,
  TimesheetStateLabel,
  TimeCardStateLabel,
  ShiftStateLabel,
  ShiftRequestStateLabel,
} = Nork__UI_Label;

/**
 * The states of a label stand in one string, parted by single spaces, since split(' ') would turn
 * a double space into an empty state. They also serve as React keys, so none may occur twice in a
 * string. `as const` keeps each entry a pair of component and string; without it both places would
 * have the type of either. The list is kept by hand: a state added to a label shows up here once
 * it is written in.
 */
const labels = {
  LeaveStateLabel: [LeaveStateLabel, 'PROCESSED DRAFT APPROVED REJECTED CANCELED SUBMITTED'],
  TimesheetStateLabel: [TimesheetStateLabel, 'PROCESSED DRAFT APPROVED REJECTED SUBMITTED'],
  TimeCardStateLabel: [TimeCardStateLabel, 'CLOCKED_IN READY FINISHED CLOCKED_OUT'],
  ShiftStateLabel: [
    ShiftStateLabel,
    'OPENING CONFIRMED READY ON_SHIFT PROCESSED FINISHED DRAFT ASSIGNED ON_BREAK REJECTED ABSENT LATE UNFINISHED ON_HOLD',
  ],
  ShiftRequestStateLabel: [ShiftRequestStateLabel, 'APPROVED REFUSED CANCELED REJECTED ACCEPTED PENDING'],
} as const;

/**
 * A query at rest with its answer. The samples below spread it and override just the fields in
 * which they differ.
 */
const answered: QueryStatus & { item: string | undefined } = {
  item: 'An answer',
  error: undefined,
  loading: false,
  initialLoading: false,
  failed: false,
  refetching: false,
  // Resolves at once and changes no field, so a sample that calls it stays in the state it shows.
  refetch: async () => {},
};
/**
 * The states differ by combinations of fields, not by one status. Both 'first load' and 'newer
 * data on its way' are loading, but the first has no item and sets initialLoading as well.
 * 'nothing there' has neither an item nor a failure nor a load under way. In the failed samples
 * error stays undefined, so the failed flag alone tells of the failure.
 */
const queries = {
  'first load': { ...answered, item: undefined, loading: true, initialLoading: true },
  'newer data on its way': { ...answered, loading: true },
  failed: { ...answered, item: undefined, failed: true },
  'failed, trying again': { ...answered, item: undefined, failed: true, loading: true },
  'nothing there': { ...answered, item: undefined },
};

/**
 * The empty list passes items and an `empty` element where the other queries pass an item and a
 * function that draws it. It and FeatureDisabled stand in boxes of fixed height, 60 and 340,
 * because a child of a scrolling page has no height of its own to fill.
 */
export function GalleryStatus() {
  // Read by a hook during render, so the label in its own colour takes teal from the current
  // palette.
  const { teal } = Theme.useColors();
  return (
    <View>
      {Object.entries(labels).map(([name, [Label, states]]) => (
        <Block key={name} title={name}>
          <Side>
            {states.split(' ').map((state) => (
              <Label key={state} state={state} />
            ))}
          </Side>
        </Block>
      ))}
      <Block title="BaseLabel; a state with another text">
        <Side>
          <BaseLabel text="Label" />
          <BaseLabel text="Own colour" color={teal} />
          <LeaveStateLabel state="SUBMITTED" text="Awaiting approval" />
        </Side>
      </Block>
      <Block title="Badge">
        <Side>
          <Nork__UI_Badge text="3" />
          <Nork__UI_Badge text="3" color="white" backgroundColor="pink" />
          <Nork__UI_Badge text="99+" color="white" backgroundColor="pink" />
          <Nork__UI_Badge text="Join now" color="white" backgroundColor="indigo" />
        </Side>
      </Block>
      <Block title="CircleCheckMark: checked, not checked, larger">
        <Side>
          <Nork__UI_CircleCheckMark checked />
          <Nork__UI_CircleCheckMark checked={false} />
          <Nork__UI_CircleCheckMark checked size={30} />
        </Side>
      </Block>
      <Block title="Progress bar: a hairline, 3 high, not loading" wide>
        <AnimatedProgressBinding.NorkProgressBar loading />
        <AnimatedProgressBinding.NorkProgressBar loading height={3} style={{ marginVertical: 8 }} />
        <AnimatedProgressBinding.NorkProgressBar loading={false} />
      </Block>
      {Object.entries(queries).map(([name, query]) => (
        <Block key={name} title={`QueryView: ${name}`} wide>
          <QueryView query={query}>
            {(item) => <Nork__UI_TableView.Row title={item} content="labelOnly" />}
          </QueryView>
        </Block>
      ))}
      <Block title="QueryView: an empty list" wide>
        <View style={{ height: 60 }}>
          <QueryView
            query={{ ...answered, items: [], fetchingMore: false }}
            empty={<Nork__UI_Text.Body style={{ textAlign: 'center' }}>No leave requests</Nork__UI_Text.Body>}
          />
        </View>
      </Block>
      <Block title="ErrorScreen: cannot load" wide>
        <Nork__UI_ErrorScreen errorType="cannot_load" message="" />
      </Block>
      <Block title="ErrorScreen: unexpected" wide>
        <Nork__UI_ErrorScreen.Unexpected />
      </Block>
      <Block title="FeatureDisabled" wide>
        <View style={{ height: 340 }}>
          <Nork__UI_FeatureDisabled />
        </View>
      </Block>
    </View>
  );
}
