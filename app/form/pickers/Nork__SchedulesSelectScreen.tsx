/*
 * Chooses several schedules with the field, renderer and list props of the single picker. Presses
 * change a local list, and only Done answers with it, so the form keeps its old value until then.
 */
import { useCallback, useState } from 'react';
import { Nork__ScheduleSelectScreen } from '#/form/pickers/Nork__ScheduleSelectScreen';
import { Selectable } from '#/form/pickers/Selectable';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';

const { ScheduleSelectField, renderItem, getListProps } = Nork__ScheduleSelectScreen;

/**
 * One shared empty list, both the default value and what choosing "none" leaves.
 */
const none: readonly Schedule[] = [];

/** Chooses several schedules for a form. */
function SchedulesSelectScreen() {
  const { inputs, select } = usePickerScreen('SCHEDULES_SELECT_SCREEN');
  const { title, value = none, employee, scheduleIds, allowNone, noneLabel = t('none') } = inputs;
  // The input is read only on the first render; afterwards the ticks live here.
  const [chosen, setChosen] = useState(value);
  usePickerHeader(title, { onDone: () => select(chosen) });

  // Keeps the same function while the label stays the same, so a tick does not give the list a new
  // renderer.
  const renderSchedule = useCallback(
    (schedule: Schedule | undefined) => renderItem(noneLabel, schedule),
    [noneLabel],
  );
  // An absent schedule clears the choice. Otherwise toggle works on the latest list: pressing B
  // with [A, B] leaves [A], and pressing it again gives [A, B].
  return (
    <ScheduleSelectField.MultiSelect
      {...getListProps({ employee, scheduleIds })}
      initialValues={value}
      values={chosen}
      allowNone={allowNone}
      renderItem={renderSchedule}
      onSelect={(schedule) => setChosen((before) => (schedule ? Selectable.toggle(before, schedule) : none))}
    />
  );
}

export const Nork__SchedulesSelectScreen = Object.assign(SchedulesSelectScreen, {
  ScheduleSelectField,
  renderItem,
});
