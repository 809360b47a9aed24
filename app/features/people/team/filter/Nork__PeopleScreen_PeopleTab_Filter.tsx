/*
 * Lets the user pick a working status, a schedule and a user state in a bottom sheet. Presses on
 * the boxes and rows change a draft kept here, and the screen's condition changes only through the
 * apply button or the reset. Both go through `apply`, which updates the draft, reports the
 * condition to the screen and closes the sheet.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type PeopleFilterCondition,
  PeopleFilterHelpers,
  type UserState,
} from '#/features/people/team/filter/PeopleFilterHelpers';
import { FilterBottomSheet } from '#/form/filters/FilterBottomSheet';
import { FilterSection } from '#/form/filters/FilterSection';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import type { ThemeColor } from '#/ui/theme/Theme';
import { Theme } from '#/ui/theme/Theme';

const { emptyCondition, employeesPhrase, stateLabel } = PeopleFilterHelpers;

const bottomSheetHeight = 504;
/** Of the scrolling part. */
const bottomSheetContentHeight = 371;
/** The apply button with the space around it. */
const applyHeight = 56 + 2 * Spacing.s3;

/**
 * The icons share a height of 24 and differ in width, so each brings its own. `as const` keeps the
 * statuses as literals, which `employeesPhrase` and the filter condition require.
 */
const workingStatuses = [
  { status: 'All', Icon: Nork__UI_Icon.UserGroupIcon, width: 36.5 },
  { status: 'WorkingToday', Icon: Nork__UI_Icon.ClockOutlineIcon, width: 24 },
  { status: 'OffToday', Icon: Nork__UI_Icon.CalendarXIcon, width: 28 },
] as const;

/**
 * Undefined is a real choice here: it stands for all employees and takes the user state out of the
 * condition.
 */
const userStates = [undefined, 'ACTIVE', 'MISSING_INFO', 'DEACTIVATED'] as const;

type BoxProps = {
  renderIcon: (color: ThemeColor) => ReactNode;
  label: string;
  onPress: () => void;
  selected: boolean;
};

function WorkingStatusBox({ renderIcon, label, onPress, selected }: BoxProps) {
  // `sheet` is the background the boxes lie on, read here to compare it with their usual grey.
  const { gray5, gray6, indigo, secondarySystemGroupedBackground: sheet } = Theme.useColors();
  // In the dark scheme the sheet itself has the boxes' colour.
  const backgroundColor = gray6 === sheet ? gray5 : gray6;
  // This is the name of a theme colour, for the icon and the text, while the border below takes
  // the resolved colour value. An unselected box has a border in its own background colour, so its
  // content doesn't shift when it gets selected.
  const color = selected ? 'indigo' : 'label';
  return (
    <GridLayout.Col size={2}>
      <Nork__UI_TouchableContainer
        accessibilityRole="radio"
        accessibilityState={{ checked: selected }}
        onPress={onPress}
      >
        <View style={[styles.box, { backgroundColor, borderColor: selected ? indigo : backgroundColor }]}>
          {renderIcon(color)}
          <Nork__UI_Text.Footnote color={color} style={styles.boxLabel}>
            {label}
          </Nork__UI_Text.Footnote>
        </View>
      </Nork__UI_TouchableContainer>
    </GridLayout.Col>
  );
}

/**
 * Has the radio role because a condition holds at most one schedule.
 */
function ScheduleRow({
  content,
  onPress,
  selected,
}: {
  content: string;
  onPress: () => void;
  selected: boolean;
}) {
  return <FilterSection.CheckRow label={content} role="radio" checked={selected} onPress={onPress} />;
}

type StateSectionProps = { value?: UserState; onSelect: (value: UserState | undefined) => void };

/**
 * Exactly one row is checked, as an unset `value` equals the undefined entry. That entry needs the
 * stand-alone key 'all', since React can't tell rows apart by an undefined key.
 */
function FilterStateSection({ value, onSelect }: StateSectionProps) {
  return (
    <FilterSection title={t('status')} containerStyle={styles.section}>
      {userStates.map((state) => (
        <FilterSection.CheckRow
          key={state ?? 'all'}
          label={state ? stateLabel(state) : t('all_employees')}
          role="radio"
          checked={state === value}
          onPress={() => onSelect(state)}
        />
      ))}
    </FilterSection>
  );
}

type Props = {
  isOpen: boolean;
  close: () => void;
  filterCondition: PeopleFilterCondition;
  updateFilterCondition: (condition: PeopleFilterCondition) => void;
};

/** Choices that weren't applied stay for the next opening, until the screen's own condition changes. */
function Filter({ isOpen, close, filterCondition, updateFilterCondition }: Props) {
  // The draft that the boxes and rows show and change.
  const [choices, setChoices] = useState(filterCondition);
  // The screen's condition as last seen, kept to notice when it is replaced.
  const [applied, setApplied] = useState(filterCondition);
  // Setting state while rendering makes React render again at once, before the old choices reach
  // the display. The comparison is by reference, so the screen must pass the same object until the
  // condition really changes. A fresh but equal object would discard the draft.
  if (applied !== filterCondition) {
    setApplied(filterCondition);
    setChoices(filterCondition);
  }
  // An explicit undefined overwrites the earlier value, so `choose({ userState: undefined })`
  // clears the state and leaves the other choices alone.
  const choose = (change: Partial<PeopleFilterCondition>) =>
    setChoices((before) => ({ ...before, ...change }));
  function apply(condition: PeopleFilterCondition) {
    // Needed for a second reset in a row. The screen then already holds `emptyCondition` itself,
    // its state doesn't change, and the comparison above sees nothing new, so choices made since
    // would survive without this line.
    setChoices(condition);
    updateFilterCondition(condition);
    close();
  }
  const paddingBottom = useSafeAreaInsets().bottom + Spacing.s3;

  // The apply button stands outside the scroll view and stays in reach, so `contentHeight` adds
  // its height to that of the scrolling part. The schedule section takes a list, hence the single
  // schedule wrapped in an array, or undefined when there is none.
  return (
    <FilterBottomSheet
      isOpen={isOpen}
      close={close}
      onReset={() => apply(emptyCondition)}
      height={bottomSheetHeight}
      contentHeight={bottomSheetContentHeight + applyHeight}
    >
      <View style={[NorkStyles.flex, { paddingBottom }]}>
        <InnerScrollView contentContainerStyle={styles.content}>
          <GridLayout.Row>
            {workingStatuses.map(({ status, Icon, width }) => (
              <WorkingStatusBox
                key={status}
                renderIcon={(color) => <Icon width={width} height={24} fill={color} stroke="none" />}
                label={employeesPhrase(status)}
                selected={status === choices.workingStatus}
                onPress={() => choose({ workingStatus: status })}
              />
            ))}
          </GridLayout.Row>
          <Nork__UI_Filters.ScheduleSection
            value={choices.schedule && [choices.schedule]}
            onSelect={(schedule) => choose({ schedule })}
            containerStyle={styles.section}
          />
          <FilterStateSection value={choices.userState} onSelect={(userState) => choose({ userState })} />
        </InnerScrollView>
        <Nork__UI_Filters.ApplyButton onPress={() => apply(choices)} />
      </View>
    </FilterBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.s4 },
  section: { marginTop: Spacing.s8 },
  box: {
    height: 120,
    borderRadius: 13,
    borderWidth: 1.5,
    alignItems: 'center',
    paddingTop: Spacing.s5,
    paddingHorizontal: Spacing.s1,
  },
  boxLabel: { marginTop: Spacing.s3, textAlign: 'center' },
});

/**
 * The parts and the sheet's measures are reachable as properties of the component, under its one
 * exported name.
 */
export const Nork__PeopleScreen_PeopleTab_Filter = Object.assign(Filter, {
  WorkingStatusBox,
  FilterStateSection,
  ScheduleRow,
  bottomSheetHeight,
  bottomSheetContentHeight,
});
