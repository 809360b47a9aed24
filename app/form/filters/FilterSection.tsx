/*
 * Gives filter sections their common look: a block with a title, a row with a check mark, and the
 * sizes and styles that other filter parts reuse. All of it hangs on one exported function, so a
 * caller draws `FilterSection` itself and takes the rest from its properties. The rows keep no
 * state: the caller passes `checked` and changes it in `onPress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * A radius of 56 on a height of 56 is more than the 28 that round the ends fully, so the buttons
 * are pills.
 */
const Styles = StyleSheet.create({
  title: { marginBottom: Spacing.s2 },
  buttonContainerStyle: { borderRadius: 56, height: 56, width: '100%' },
  button: { borderRadius: 56, height: '100%', width: '100%' },
  buttonText: { textAlign: 'center' },
  modalTitle: { paddingBottom: Spacing.s3, paddingTop: Spacing.s4 },
  dateRangeDescription: { marginBottom: Spacing.s4 },
});

/**
 * Exported as well, so that a select field in a section can be as high as the check rows.
 */
const rowHeight = 48;

type Props = { title: string; containerStyle?: StyleProp<ViewStyle>; children: ReactNode };

/** A part of a filter screen, with its heading if it has one: on a phone an empty text is as high as a line. */
function Section({ title, containerStyle, children }: Props) {
  return (
    <View style={containerStyle}>
      {title !== '' && (
        <GridLayout.Row>
          <Nork__UI_Text.Title2 accessibilityRole="header" style={Styles.title}>
            {title}
          </Nork__UI_Text.Title2>
        </GridLayout.Row>
      )}
      {children}
    </View>
  );
}

type CheckRowProps = {
  label: string;
  renderLabel?: (label: string) => ReactNode;
  /** One of several, or each by itself. */
  role: 'radio' | 'checkbox';
  checked: boolean;
  onPress: () => void;
};

/**
 * The mark is only to be seen; `accessibilityState` tells a screen reader the same.
 */
function CheckRow({ checked, role, ...props }: CheckRowProps) {
  return (
    <Nork__Form_RowItem
      {...props}
      height={rowHeight}
      showAccessory={false}
      accessibilityRole={role}
      accessibilityState={{ checked }}
      renderValue={() => <Nork__UI_CircleCheckMark checked={checked} style={styles.mark} />}
    />
  );
}

const styles = StyleSheet.create({ mark: { alignSelf: 'flex-end' } });

export const FilterSection = Object.assign(Section, { CheckRow, Styles, rowHeight });
