import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { QuickChanges } from '#/graphql/QuickChanges';

type Props = {
  label: string;
  description: string;
  /** The stored value. */
  value: boolean;
  /** Sends the change and calls one of the three. The mutation shows its own error banner. */
  onChange: (value: boolean, onSuccess: () => void, onError: () => void, onFailure: () => void) => void;
  disabled: boolean;
  /** The least height. */
  height?: number;
};

/** A setting's switch. It moves at once, and back to the stored value if the server doesn't follow. */
export function Nork__NotificationSettingScreen_Switch({ value, onChange, ...row }: Props) {
  const [isOn, turn] = QuickChanges.useValue(
    value,
    (wanted) => new Promise<void>((settle) => onChange(wanted, settle, settle, settle)),
  );
  return <Nork__Form_SwitchInput {...row} value={isOn} onValueChange={turn} />;
}
