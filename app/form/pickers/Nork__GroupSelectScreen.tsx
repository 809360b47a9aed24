/*
 * Lists positions as radio-like rows and answers with the one that is pressed, through the select
 * of usePickerScreen, without a Done step. The row parts are attached to the exported component
 * for other code to use.
 */
import { PositionColorButton } from '#/form/fields/PositionColorButton';
import { PositionList } from '#/form/fields/PositionList';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';

const { GroupItem, SectionHeader } = PositionList;

/** Chooses one position for a form. */
function GroupSelectScreen() {
  const { inputs, select } = usePickerScreen('GROUP_SELECT_SCREEN');
  const { title, value, userId, allowNone, showRecommended = true, allowCreate } = inputs;
  usePickerHeader(title);
  // Pressing the "none" row answers undefined, but does nothing when there was no value to begin
  // with.
  return (
    <PositionList
      showRecommended={showRecommended}
      userId={userId}
      allowCreate={allowCreate}
      noneRow={allowNone && <GroupItem selected={!value} onPress={() => value && select(undefined)} />}
      renderItem={(group) => (
        <GroupItem group={group} selected={group.id === value?.id} onPress={() => select(group)} />
      )}
    />
  );
}

export const Nork__GroupSelectScreen = Object.assign(GroupSelectScreen, {
  SectionHeader,
  GroupItem,
  ColorButton: PositionColorButton,
});
