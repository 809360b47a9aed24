import type { StyleProp, ViewStyle } from 'react-native';
import { type Choice, ChoiceBox } from '#/ui/controls/ChoiceBox';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';

type Props<Value> = Choice<Value> & { role?: 'radio' | 'checkbox'; style?: StyleProp<ViewStyle> };

/** One of several reasons, half a row wide. It grows with its text: `style={{ minHeight: 64 }}` makes it lower. */
export function ReasonBox<Value>(props: Props<Value>) {
  return (
    <ChoiceBox {...props} columns={3} role={props.role ?? 'radio'}>
      <Nork__UI_Text.Callout style={NorkStyles.textCenter}>{props.text}</Nork__UI_Text.Callout>
    </ChoiceBox>
  );
}
