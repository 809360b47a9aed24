/*
 * Shows equally wide segments with a thumb sliding under the selected one and red dots on marked
 * ones. The parent owns `selectedIndex`: a press only reports an index, and the thumb moves once
 * the property changes. The thumb is sized in shares of the track, whereas the dots are placed in
 * points worked out from the screen's width.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { marginSize, currentScreenWidth } = GridMetrics;

/**
 * The caller's `style` is applied after this and can replace any of it. The dots, however, are
 * computed with `marginSize` at both sides, whatever the caller sets.
 */
const defaultContainerStyle: ViewStyle = {
  height: 32,
  marginTop: Spacing.s3,
  marginBottom: Spacing.s4,
  marginHorizontal: marginSize,
};

function Dot({ left }: { left: number }) {
  return <View style={[styles.dot, { left, backgroundColor: Theme.useColor('red') }]} />;
}

/** Near the right end of each marked segment. */
function dotPositions(count: number, markedIndexes: readonly number[]): { index: number; left: number }[] {
  // Takes the control to span the screen less both margins. If the screen were 390 wide and the
  // margin 15, three segments would get 120 each.
  const segmentWidth = (currentScreenWidth - 2 * marginSize) / count;
  // Marks at or past the end are dropped, so no dot lands beyond the last segment. By the numbers
  // above, segment 1 ends at 15 + 120 * 2 = 255, and its dot starts `Spacing.s5` before that.
  return markedIndexes
    .filter((index) => index < count)
    .map((index) => ({ index, left: marginSize + segmentWidth * (index + 1) - Spacing.s5 }));
}

type ThumbProps = { position: number; count: number };

/** Lies under the selected segment and slides to the next one. */
function Thumb({ position, count }: ThumbProps) {
  const { white, gray2 } = Theme.useColors();
  const isLight = Theme.useNorkColorScheme() === 'light';
  // Starts at the selected segment, so nothing slides when the control first appears.
  const place = useSharedValue(position);
  useEffect(() => {
    place.value = withTiming(position, { duration: 200 });
  }, [position, place]);
  // A percentage here refers to the thumb's own width, which is one segment. Position 2 gives
  // 200%, two segments to the right, and no measured layout is needed.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: `${place.value * 100}%` }] }));
  return (
    <Animated.View style={[styles.thumb, { width: `${100 / count}%` }, slide]}>
      <View style={[styles.thumbFace, { backgroundColor: isLight ? white : gray2 }]} />
    </Animated.View>
  );
}

type Props = {
  /**
   * Must differ from each other, since each text is also the React key of its segment.
   */
  values: readonly string[];
  onIndexChange: (index: number) => void;
  selectedIndex: number;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Segments with a red dot. */
  markedIndexes?: readonly number[];
};

function NorkSegmentedControl({
  values,
  onIndexChange,
  selectedIndex,
  enabled = true,
  style,
  markedIndexes = [],
}: Props) {
  const { secondarySystemBackground } = Theme.useColors();
  // The dots stand beside the track, not in it: their `left` counts from this outer box, margin
  // included, and the track's fading when disabled doesn't dim them. Inside the track the thumb
  // comes before the segments, so the labels are drawn over it.
  return (
    <View>
      <View
        accessibilityRole="tablist"
        style={[
          styles.track,
          { backgroundColor: secondarySystemBackground },
          !enabled && styles.disabled,
          defaultContainerStyle,
          style,
        ]}
      >
        <View style={styles.segments}>
          <Thumb position={selectedIndex} count={values.length} />
          {values.map((value, index) => (
            <Nork__UI_TouchableContainer
              key={value}
              accessibilityRole="tab"
              accessibilityLabel={
                markedIndexes.includes(index) ? t('accessibility.unread', { label: value }) : value
              }
              accessibilityState={{ selected: index === selectedIndex, disabled: !enabled }}
              disabled={!enabled}
              onPress={() => {
                // Pressing the selected segment again reports nothing, so the parent hears of real
                // changes only.
                if (index !== selectedIndex) onIndexChange(index);
              }}
              style={styles.segment}
            >
              <Nork__UI_Text.Footnote
                numberOfLines={1}
                style={[styles.label, index === selectedIndex && styles.selectedLabel]}
              >
                {value}
              </Nork__UI_Text.Footnote>
            </Nork__UI_TouchableContainer>
          ))}
        </View>
      </View>
      {dotPositions(values.length, markedIndexes).map(({ index, left }) => (
        <Dot key={index} left={left} />
      ))}
    </View>
  );
}

/**
 * The radii belong together: the track's 9 less its padding of 2 gives the thumb's 7, which keeps
 * the corners parallel.
 */
const styles = StyleSheet.create({
  track: { borderRadius: 9, padding: 2 },
  disabled: { opacity: 0.5 },
  segments: { ...NorkStyles.flexRow },
  thumb: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  thumbFace: { flex: 1, borderRadius: 7, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)' },
  segment: { flex: 1, ...NorkStyles.center, borderRadius: 7, paddingHorizontal: Spacing.s1 },
  label: { fontSize: 13 },
  selectedLabel: { fontWeight: '600' },
  dot: { position: 'absolute', top: Spacing.s6, width: 8, height: 8, borderRadius: 8 },
});

export const SegmentedControl = {
  NorkSegmentedControl: Object.assign(NorkSegmentedControl, { defaultContainerStyle, Dot }),
};
