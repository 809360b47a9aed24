/*
 * Builds the rows, pickers and buttons from which the filter of a list is put together. A section
 * with check rows draws them from `value` and answers a press by handing the next value to
 * `onSelect`, so a press shows only once the caller passes that value back in. Undefined means no
 * filter, and this is what the "all" rows report; an empty list is another value and checks no row
 * at all. Multi-select sections come from a factory that fixes their options, while the schedule
 * section queries its options and may draw nothing.
 */
import isEqual from 'fast-deep-equal';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FilterDateRange } from '#/form/filters/FilterDateRange';
import { FilterSection } from '#/form/filters/FilterSection';
import { Nork__Form_EmployeeSelect } from '#/form/pickers/Nork__Form_EmployeeSelect';
import { Nork__Form_GroupSelect } from '#/form/pickers/Nork__Form_GroupSelect';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { SchedulesNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks, type ScheduleKind } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { CheckRow, Styles, rowHeight } = FilterSection;
const { Body, Headline } = Nork__UI_Text;

type FilterButtonProps = { onPress: () => void; isFiltering: boolean; style?: StyleProp<ViewStyle> };

/** Opens the filter of a list. A dot says that there is one. */
function FilterButton({ onPress, isFiltering, style }: FilterButtonProps) {
  // The dot can only be seen, so the `selected` state tells a screen reader the same.
  return (
    <Nork__UI_Button.RoundButton
      size={24}
      onPress={onPress}
      style={style}
      accessibilityLabel={t('filter')}
      accessibilityState={{ selected: isFiltering }}
    >
      <Nork__UI_Icon.FilterIcon fill="indigo" stroke="none" width={24} height={14} />
      {isFiltering && <View style={styles.dot} />}
    </Nork__UI_Button.RoundButton>
  );
}

/**
 * The header only calls back: closing the modal and clearing the filter are both up to the screen.
 */
type FilterHeaderProps = { onCancel: () => void; onReset: () => void; title?: string };

/** At the top of a filter that is a modal. A screen of a stack has its own header. */
function FilterHeader({ onCancel, onReset, title = t('filter') }: FilterHeaderProps) {
  const { navigationBackground } = Theme.useColors();
  return (
    <GridLayout.Row style={[NorkStyles.spread, Styles.modalTitle, { backgroundColor: navigationBackground }]}>
      <Nork__UI_Button.CancelButton onPress={onCancel} />
      <Headline accessibilityRole="header">{title}</Headline>
      <Nork__UI_Button.ResetButton onPress={onReset} />
    </GridLayout.Row>
  );
}

type ApplyButtonProps = { onPress: () => void; disabled?: boolean };

function ApplyButton({ onPress, disabled = false }: ApplyButtonProps) {
  // The gray is chosen here, apart from `disabled`, which is what stops the press; the two have to
  // change together.
  const { gray, indigo } = Theme.useColors();
  return (
    <GridLayout.Row style={styles.apply}>
      <Nork__UI_Button.RectButton
        containerStyle={Styles.buttonContainerStyle}
        style={[Styles.button, { backgroundColor: disabled ? gray : indigo }]}
        disabled={disabled}
        onPress={onPress}
      >
        <Headline color="white" style={Styles.buttonText}>
          {t('apply')}
        </Headline>
      </Nork__UI_Button.RectButton>
    </GridLayout.Row>
  );
}

/** Without a value nothing is left out. */
type SectionProps<Value, Selected = Value> = {
  value?: Value;
  /**
   * `Selected` differs from `Value` where a section shows a list but reports a single item, as the
   * schedule section does.
   */
  onSelect: (value: Selected | undefined) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

type OptionsConfig<Option> = {
  /**
   * Compared with the selected values by content, so an option may be an object that is equal to
   * the selected one without being the same.
   */
  options: readonly Option[];
  /** Its text, which no other option has. */
  renderOption: (option: Option) => string;
  /**
   * May return nothing for some options; those get a plain label.
   */
  renderIcon?: (option: Option) => ReactNode;
};

/**
 * Without `allowNone` there is no "all" row. Pressing the last chosen option again still reports
 * an empty list, so the caller has to cope with one.
 */
type OptionsProps<Option> = SectionProps<readonly Option[]> & { title: string; allowNone?: boolean };

/**
 * A section for options of which several can be chosen. Made once, when the screen's module loads:
 *
 *     const StatesSection = MultiSelectSectionMake({ options: states, renderOption: (state) => t(…) });
 *     <StatesSection title={t('status')} value={filter.states} onSelect={setStates} />
 */
function MultiSelectSectionMake<Option>(config: OptionsConfig<Option>) {
  // A component made anew during a render would be another type to React, which would then unmount
  // the section and mount it again.
  const { options, renderOption, renderIcon } = config;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, when the screen's module loads
  function MultiSelectSection({
    title,
    value,
    onSelect,
    allowNone = true,
    containerStyle,
  }: OptionsProps<Option>) {
    function press(option: Option) {
      // Leaves out the pressed option. If that made the list shorter, the option was chosen and is
      // now taken back; if not, it is added at the end. With [B, A], pressing B leaves [A], and 1
      // is less than 2, so [A] is reported. Pressing C leaves both, so [B, A, C] is reported.
      // Without a value the result is just the pressed option. The list is therefore in the order
      // of the presses, not of the options.
      const others = value?.filter((other) => !isEqual(other, option)) ?? [];
      onSelect(value && others.length < value.length ? others : [...others, option]);
    }
    return (
      <FilterSection title={title} containerStyle={containerStyle}>
        {allowNone && (
          <CheckRow label={t('all')} role="checkbox" checked={!value} onPress={() => onSelect(undefined)} />
        )}
        {options.map((option) => {
          const icon = renderIcon?.(option);
          // The text serves as the key too, which is why two options must not share one.
          return (
            <CheckRow
              key={renderOption(option)}
              label={renderOption(option)}
              renderLabel={icon ? (label) => <LabelWithIcon icon={icon} label={label} /> : undefined}
              role="checkbox"
              checked={!!value?.some((other) => isEqual(other, option))}
              onPress={() => press(option)}
            />
          );
        })}
      </FilterSection>
    );
  }
  // Puts the options and their render functions on the component, so that a screen can read them
  // from there, for example to name the chosen ones elsewhere.
  return Object.assign(MultiSelectSection, config);
}

function LabelWithIcon({ icon, label }: { icon: ReactNode; label: string }) {
  return (
    <View style={[NorkStyles.row, styles.labelWithIcon]}>
      {icon}
      <Body>{label}</Body>
    </View>
  );
}

/** `type_` says whose people are offered. */
type EmployeeSectionProps = SectionProps<User> & { type_?: ScheduleKind };

/**
 * `rowHeight` makes the field as high as the check rows of the other sections. The field's own
 * label is "select", as the heading already names what is chosen.
 */
function EmployeeSection({ value, onSelect, containerStyle, type_ = 'manager' }: EmployeeSectionProps) {
  return (
    <FilterSection title={t('employee')} containerStyle={containerStyle}>
      <Nork__Form_EmployeeSelect
        title={t('employee')}
        label={t('select')}
        value={value}
        onSelect={onSelect}
        height={rowHeight}
        nameOnly
        renderNoneValue={() => <Body color="secondaryLabel">{t('all_employees')}</Body>}
        allowNone
        type_={type_}
      />
    </FilterSection>
  );
}

/**
 * A filter can only look for positions that exist, so the picker does not offer to create one, and
 * it leaves out the recommended ones.
 */
function PositionSection({ value, onSelect, containerStyle }: SectionProps<Group>) {
  return (
    <FilterSection title={t('position')} containerStyle={containerStyle}>
      <Nork__Form_GroupSelect
        label={t('select')}
        value={value}
        onSelect={onSelect}
        height={rowHeight}
        showRecommended={false}
        allowNone
        allowCreate={false}
        noneLabel={t('all')}
      />
    </FilterSection>
  );
}

/**
 * Of the value only the ids are needed, so a screen can pass bare ids, while a press reports the
 * whole schedule. The caller wraps that in a list if it wants to pass it back.
 */
type ScheduleSectionProps = SectionProps<readonly { id: string }[], Schedule> & {
  allowNone?: boolean;
  /** Which of the person's schedules are offered. All, unless given. */
  type_?: ScheduleKind;
};

/** For one schedule at a time. Who sees only one has nothing to choose, and no such section. */
function ScheduleSection({ value, onSelect, containerStyle, allowNone = true, type_ }: ScheduleSectionProps) {
  const buildScheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable();
  // Without `type_` the ids are undefined and do not narrow the query.
  const { items: schedules } = SchedulesNorkQuery.use({
    filter: { scheduleIds: type_ && buildScheduleIds(type_) },
  });
  // Has to stay below the hooks, which must run in every render. It also keeps the section away
  // while fewer than two schedules have arrived.
  if (schedules.length < 2) return null;
  // The rows are radios, but the section does not enforce a single choice: a value with two known
  // ids checks two rows. A press reports one schedule whatever was chosen before, and pressing the
  // chosen one reports it again instead of taking it back.
  return (
    <FilterSection title={t('schedule')} containerStyle={containerStyle}>
      {allowNone && (
        <CheckRow
          label={t('all_schedules')}
          role="radio"
          checked={!value}
          onPress={() => onSelect(undefined)}
        />
      )}
      {schedules.map((schedule) => (
        <CheckRow
          key={schedule.id}
          label={schedule.name}
          role="radio"
          checked={!!value?.some(({ id }) => id === schedule.id)}
          onPress={() => onSelect(schedule)}
        />
      ))}
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: 'red',
  },
  apply: { marginTop: Spacing.s3 },
  labelWithIcon: { alignItems: 'center', gap: Spacing.s3 },
});

/** What filter screens are made of. The screen holds the filter; the sections only show it and report changes. */
export const Nork__UI_Filters = {
  Styles,
  FilterButton,
  FilterHeader,
  ApplyButton,
  MultiSelectSectionMake,
  EmployeeSection,
  PositionSection,
  DateRangeSection: FilterDateRange,
  ScheduleSection,
};
