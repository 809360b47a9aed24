/*
 * Draws a single text in the middle of the space it is given.
 */
import { Text, View } from 'react-native';

export function FirstScreen() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text>Norvik</Text>
    </View>
  );
}
