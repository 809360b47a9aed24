import { StyleSheet } from 'react-native';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';

/** The keyboard's Done bar, below a step's button instead of over it. */
export const KeyboardBar = () => <Nork__UI_KeyboardAccessoryNavigation style={styles.bar} />;

const styles = StyleSheet.create({ bar: { position: 'relative' } });
