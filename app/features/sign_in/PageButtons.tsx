/*
 * Gives pages a pair of buttons, each in a row of its own: a primary one, and one of plain text.
 * Neither keeps any state; a press goes straight to the caller.
 */
import { StyleSheet } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { text: string; onPress: () => void };

/** The way on. */
function Primary({ text, onPress }: Props) {
  return (
    <GridLayout.Row style={styles.primary}>
      <Nork__UI_Button.PrimaryButton text={text} onPress={onPress} containerStyle={NorkStyles.flex} />
    </GridLayout.Row>
  );
}

/** The other way. */
function Secondary({ text, onPress }: Props) {
  return (
    <GridLayout.Row>
      <Nork__UI_Button.TextButton onPress={onPress} borderless={false} style={styles.secondary}>
        <Nork__UI_Text.Headline color="indigo" style={NorkStyles.textCenter}>
          {text}
        </Nork__UI_Text.Headline>
      </Nork__UI_Button.TextButton>
    </GridLayout.Row>
  );
}

/**
 * flex: 1 makes the text button as wide as its row, like the primary one. Each button brings its
 * own distance from what stands above it, the larger one before Primary, so they are meant to
 * follow each other in that order.
 */
const styles = StyleSheet.create({
  primary: { marginTop: Spacing.s8 },
  secondary: { flex: 1, height: 56, marginTop: Spacing.s2 },
});

/** The two buttons at the end of a page for somebody who is not signed in. */
export const PageButtons = { Primary, Secondary };
