/*
 * Puts a question with an optional note and a list of answers into a bottom sheet. The caller owns
 * all state: whether the sheet is open, what a choice does and which choice is running. A tap only
 * reports its value, so the sheet stays open until the caller changes `isOpen`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * `contentHeight` has to suit the headline, the note and the number of choices, as nothing here
 * measures them. Values serve as React keys and must differ from each other.
 */
type Props<Value> = {
  isOpen: boolean;
  close: () => void;
  /** Without the bottom safe-area inset. */
  contentHeight: number;
  headline: string;
  note?: string;
  choices: readonly { value: Value; title: string }[];
  /**
   * Called at each tap on a row, also while `running` is set.
   */
  onChoose: (value: Value) => void;
  /** The choice that shows a spinner. */
  running?: Value;
};

/** A bottom sheet with a question and a row for each answer. */
export function ChoiceSheet<Value extends string>(props: Props<Value>) {
  const { isOpen, close, contentHeight, headline, note, choices, onChoose, running } = props;
  // The inset is added here so that callers give the same number on every phone: 220 with an inset
  // of 34 makes 254. The snap point and the content height both use the sum and have to agree.
  const height = contentHeight + useSafeAreaInsets().bottom;
  return (
    <Nork__UI_BottomSheet
      isOpen={isOpen}
      close={close}
      snapPoints={[height]}
      contentHeight={height}
      enableContentPanningGesture={false}
      rowPadding={false}
      renderContent={() => (
        <>
          <View style={styles.question}>
            <Nork__UI_Text.Headline accessibilityRole="header">{headline}</Nork__UI_Text.Headline>
            {note ? (
              <View style={styles.note}>
                <Nork__UI_Icon.InformationIcon width={20} height={20} fill="tertiaryLabel" stroke="none" />
                <Nork__UI_Text.Footnote color="secondaryLabel" style={NorkStyles.flex}>
                  {note}
                </Nork__UI_Text.Footnote>
              </View>
            ) : null}
          </View>
          {choices.map(({ value, title }) => (
            <Nork__UI_TableView.Row
              key={value}
              title={title}
              content="labelOnly"
              accessoryView={value === running && <Nork__UI_LoadingSpinner />}
              onPress={() => onChoose(value)}
            />
          ))}
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  question: { gap: Spacing.s2, paddingVertical: Spacing.s3, paddingHorizontal: GridMetrics.marginSize },
  note: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
});
