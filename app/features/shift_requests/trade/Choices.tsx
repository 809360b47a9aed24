/*
 * Draws a list of radio rows, each with a title and a description, and ticks the row whose value
 * equals `chosen`. It keeps no state: a press only reports the row's value through `onChoose`, and
 * the tick moves once the caller passes the new `chosen` back.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectRow } from '#/form/pickers/SelectRow';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Body, Footnote } = Nork__UI_Text;

type Props<Value> = {
  options: readonly { value: Value; title: PlainTextKey; body: PlainTextKey }[];
  chosen: Value;
  onChoose: (value: Value) => void;
};

/** Rows with a description, of which one is ticked. */
export function Choices<Value extends string>({ options, chosen, onChoose }: Props<Value>) {
  // The value doubles as the React key, so no two options may share one. The line is drawn before
  // each row but the first, so three options get two lines.
  return options.map(({ value, title, body }, index) => (
    <Fragment key={value}>
      {index > 0 && <Nork__UI_SeparatorLine marginLeft={Spacing.s4} />}
      <SelectRow role="radio" isChecked={value === chosen} onPress={() => onChoose(value)}>
        <View style={styles.texts}>
          <Body>{t(title)}</Body>
          <Footnote color="secondaryLabel">{t(body)}</Footnote>
        </View>
      </SelectRow>
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  texts: { gap: 2, paddingVertical: Spacing.s2, paddingRight: Spacing.s3 },
});
