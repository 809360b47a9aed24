/*
 * Draws one row of a get-started list, a pressable card with a circle over its left edge, and the
 * dashed line that joins rows. Step takes its whole state through props and stores no progress; a
 * press only goes out through onPress. isFinished alone picks between the check mark and the
 * number, while isCurrent picks the indigo border, the stronger name colour and the hand with its
 * chevron. The two flags are independent, so a row that is both finished and current shows the
 * check mark and the hand together.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Headline, Footnote } = Nork__UI_Text;

const circleSize = 40;
/**
 * One dash and the space after it. A separator 24 high gets floor(24 / 8) = 3 dashes, each 4 high;
 * below 8 it gets none.
 */
const dashPeriod = 8;

/** Rests while another tab or page is in front. */
function AnimatingHandTap() {
  const isInFront = useIsFocused();
  const degrees = useSharedValue(0);
  useEffect(() => {
    if (!isInFront) return undefined;
    // A cancelled animation leaves the angle where it stopped. Starting again from 2°, say, would
    // swing only between 2° and 3°, so the angle goes back to 0 first.
    degrees.value = 0;
    // Each run takes 250 ms, -1 repeats without end, and true turns every second run round, so the
    // hand goes from 0° to 3° and back instead of jumping to 0°.
    degrees.value = withRepeat(withTiming(3, { duration: 250 }), -1, true);
    // Runs when the screen loses focus as well as on unmount; without it the endless repeat would
    // go on behind another screen.
    return () => cancelAnimation(degrees);
  }, [isInFront, degrees]);
  const rocking = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.value}deg` }] }));
  return (
    <Animated.View style={rocking}>
      <Nork__UI_Icon.HandTapIcon width={24} height={24} fill="indigo" stroke="none" />
    </Animated.View>
  );
}

function DoneIcon() {
  const { green } = Theme.useColors();
  // The icon has no text, so the role and the label give a screen reader something to say.
  return (
    <View
      role="img"
      aria-label={t('done')}
      style={[styles.circle, { backgroundColor: green, borderColor: green }]}
    >
      <Nork__UI_Icon.Checkmark width={18} height={18} fill="white" stroke="none" />
    </View>
  );
}

function StepIcon({ order, isCurrent }: Pick<Props, 'order' | 'isCurrent'>) {
  const { indigo, gray4, secondarySystemGroupedBackground } = Theme.useColors();
  const colors = {
    backgroundColor: secondarySystemGroupedBackground,
    borderColor: isCurrent ? indigo : gray4,
  };
  return (
    <View style={[styles.circle, colors]}>
      <Headline color={isCurrent ? 'indigo' : 'secondaryLabel'}>{order}</Headline>
    </View>
  );
}

/** The dashed line that leads down to a row. */
export function StepSeparator({ height = Spacing.s6 }: { height?: number }) {
  const { gray3 } = Theme.useColors();
  return (
    <View style={[styles.separator, { height }]}>
      {Array.from({ length: Math.floor(height / dashPeriod) }, (_, dash) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dash is its place
        <View key={dash} style={[styles.dash, { backgroundColor: gray3 }]} />
      ))}
    </View>
  );
}

type Props = {
  name: string;
  desc?: string;
  order: number;
  onPress: () => void;
  isFinished: boolean;
  isCurrent: boolean;
  disabled?: boolean;
};

/** One numbered row of a get-started list. */
export function Step({ name, desc, order, onPress, isFinished, isCurrent, disabled }: Props) {
  // A row that isn't current still has a border, in the colour of its ground, so its contents
  // don't shift by the border's width when it becomes current.
  const { indigo, secondarySystemGroupedBackground: ground } = Theme.useColors();
  return (
    <View style={styles.row}>
      <Nork__UI_TouchableContainer
        touchableType="highlight"
        onPress={onPress}
        disabled={disabled}
        style={[styles.card, { backgroundColor: ground, borderColor: isCurrent ? indigo : ground }]}
      >
        <View style={styles.content}>
          <View style={styles.texts}>
            <Headline color={isCurrent ? 'label' : 'secondaryLabel'}>{name}</Headline>
            {desc ? <Footnote color="secondaryLabel">{desc}</Footnote> : null}
          </View>
          {isCurrent && (
            <>
              <AnimatingHandTap />
              <Nork__UI_Icon.RightChevron width={8} height={14} fill="none" stroke="indigo" />
            </>
          )}
        </View>
      </Nork__UI_TouchableContainer>
      {isFinished ? <DoneIcon /> : <StepIcon order={order} isCurrent={isCurrent} />}
    </View>
  );
}

/**
 * The circle is 40 wide and the card starts at 20, so the circle lies half on the card; the
 * content's left padding adds those 20 again to keep the text clear of it. Being absolute, the
 * circle takes no room in the row, and pointerEvents 'none' lets a press on it reach the card
 * below.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: GridMetrics.marginSize, justifyContent: 'center' },
  card: { marginLeft: circleSize / 2, borderRadius: Spacing.card, borderWidth: 1.5, overflow: 'hidden' },
  content: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s1,
    padding: Spacing.s3,
    paddingLeft: circleSize / 2 + Spacing.s3,
  },
  texts: { flex: 1, gap: 2 },
  circle: {
    ...NorkStyles.center,
    position: 'absolute',
    left: 0,
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    borderWidth: 1.5,
    pointerEvents: 'none',
  },
  separator: { alignItems: 'center', justifyContent: 'space-around' },
  dash: { width: 2, height: dashPeriod / 2, borderRadius: 1 },
});
