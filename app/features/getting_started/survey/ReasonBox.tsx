import type { StyleProp, ViewStyle } from 'react-native';
import { type Choice, ChoiceBox } from '#/features/getting_started/survey/ChoiceBox';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/** One of several reasons, half a row wide. It grows with its text: `style={{ minHeight: 64 }}` makes it lower. */
export function ReasonBox<Value>(props: Choice<Value> & { style?: StyleProp<ViewStyle> }) {
  return (
    <ChoiceBox {...props} columns={3} role="radio">
      <Nork__UI_Text.Callout style={NorkStyles.textCenter}>{props.text}</Nork__UI_Text.Callout>
    </ChoiceBox>
  );
}
