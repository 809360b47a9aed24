/*
 * Draws a labelled row whose value is either a spinner or the text it was given, aligned to the
 * right. It holds no state and leaves the choosing to `onPress`.
 */
import { Nork__Form_RowItem } from '#/form/Nork__Form_RowItem';
import { Nork__UI_LoadingSpinner } from '#/ui/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/Nork__UI_Text';

type Props = {
  label: string;
  /** The names of what is chosen. */
  text: string;
  loading: boolean;
  disabled: boolean;
  error?: string;
  onPress: () => void;
};

/** The row of a form that chooses schedules. */
export function ScheduleRow({ label, text, loading, disabled, error, onPress }: Props) {
  // Loading swaps the value alone. The row can still be pressed meanwhile, since `touchable`
  // follows `disabled` and not `loading`.
  const renderValue = () =>
    loading ? (
      <Nork__UI_LoadingSpinner />
    ) : (
      <Nork__UI_Text.Body color="secondaryLabel" style={{ textAlign: 'right' }}>
        {text}
      </Nork__UI_Text.Body>
    );
  return (
    <Nork__Form_RowItem
      label={label}
      renderValue={renderValue}
      onPress={onPress}
      touchable={!disabled}
      error={error}
    />
  );
}
