import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { useLatest } from '#/core/useLatest';
import { keepFocus } from '#/form/fields/keepFocus';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { keyboard } from '#/platform/keyboard';

type RowProps = ComponentProps<typeof Nork__Form_RowItem>;

export type EditableRowProps = Omit<
  RowProps,
  'renderValue' | 'onPress' | 'touchable' | 'touchableType' | 'showAccessory'
> & {
  renderValue: () => ReactNode;
  /** What takes the place of the value. `end` is for the keyboard's own key, and for a field that loses the focus. */
  renderEditor: (end: () => void) => ReactNode;
  onBegin?: () => void;
  /** Called whenever an edit ends or the keyboard hides, also for another row, and when the row goes away. */
  onEnd?: () => void;
  disabled?: boolean;
};

/**
 * A form's row whose value is typed in its place, until the field loses the focus, the keyboard hides or the row is
 * pressed again.
 */
export function EditableRow({
  renderValue,
  renderEditor,
  onBegin,
  onEnd,
  disabled = false,
  ...row
}: EditableRowProps) {
  const [isEditing, setEditing] = useState(false);
  const end = useLatest(() => {
    setEditing(false);
    onEnd?.();
  });
  // Not by a state of the keyboard: a row that appears while it is up would miss that it goes.
  useEffect(() => keyboard.subscribe({ onShow() {}, onHide: end }), []);
  useEffect(() => end, []);

  function toggle() {
    if (isEditing) return end();
    onBegin?.();
    setEditing(true);
  }
  return (
    <View {...keepFocus}>
      <Nork__Form_RowItem
        {...row}
        showAccessory={false}
        touchable={!disabled}
        onPress={toggle}
        renderValue={() =>
          isEditing && !disabled ? (
            // A tap into the editor is no press of the row, which would end the edit.
            <Pressable accessible={false} tabIndex={-1} onPress={() => {}}>
              {renderEditor(end)}
            </Pressable>
          ) : (
            renderValue()
          )
        }
      />
    </View>
  );
}
