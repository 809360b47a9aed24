import { ScrollView, type ScrollViewProps } from 'react-native';

/** A browser moves what it types into by itself. */
export function KeyboardScrollView(props: ScrollViewProps) {
  return <ScrollView {...props} />;
}
