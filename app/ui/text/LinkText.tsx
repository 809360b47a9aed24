import { type GestureResponderEvent, Text, type TextProps } from 'react-native';

type Props = Omit<TextProps, 'onPress'> & { address: string; open: () => void };

/** A pressable address within a text. */
export function LinkText({ address, open, ...props }: Props) {
  // A real link to the browser, which then neither opens it itself nor lets it press what lies around it.
  const link = { href: address, hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' } };
  return (
    <Text
      allowFontScaling={false}
      accessibilityRole="link"
      {...link}
      {...props}
      onPress={(event?: GestureResponderEvent) => {
        event?.preventDefault();
        open();
      }}
    />
  );
}
