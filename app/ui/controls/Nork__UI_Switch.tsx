import { StyleSheet, Switch } from 'react-native';
import { TapShield } from '#/ui/overlays/TapShield';
import { Theme } from '#/ui/theme/Theme';

const androidActiveTrackColor = '#9d9ce6';

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
};

function ThemedSwitch({ value, onValueChange, ...props }: Props) {
  const { gray3, indigo, white } = Theme.useColors();
  // React Native for the browser has a name of its own for the thumb that is on.
  const thumb = { thumbColor: value ? indigo : white, activeThumbColor: indigo };
  return (
    <Switch
      {...props}
      {...thumb}
      value={value}
      // Android's switch turns by itself, also by a touch that is to press nothing.
      onValueChange={(next) => {
        if (!TapShield.hasTakenTouch()) onValueChange(next);
      }}
      trackColor={{ true: androidActiveTrackColor, false: gray3 }}
      style={props.disabled && styles.disabled}
    />
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });

export const Nork__UI_Switch = Object.assign(ThemedSwitch, { androidActiveTrackColor });
