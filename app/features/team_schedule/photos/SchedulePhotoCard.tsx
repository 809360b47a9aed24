/*
 * Draws one photo as a button, with a round zoom badge in its lower right corner. The caller
 * chooses one of two looks, and the look sets the image size, corner radius, badge and icon
 * together. What a press does is left to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_ProgressiveImage } from '#/ui/images/Nork__UI_ProgressiveImage';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { schedulePhotosWidth, schedulePhotosHeight } = ScheduleGridMetrics;
const { currentScreenWidth, marginSize } = GridMetrics;
/**
 * Fixed when the module loads, from the screen width known then, less a margin on both sides.
 */
const largeWidth = currentScreenWidth - 2 * marginSize;

/**
 * The height of the large look follows its width in the ratio 216 to 345: a width of 345 gives
 * 216, and 690 gives 432. Adding an entry here also adds it to the accepted values of `look`.
 */
const looks = {
  thumbnail: {
    size: { width: schedulePhotosWidth, height: schedulePhotosHeight },
    radius: 8,
    badge: 25,
    icon: 14.3,
  },
  /** As wide as the content of a page. */
  large: { size: { width: largeWidth, height: (largeWidth * 216) / 345 }, radius: 13, badge: 42, icon: 24 },
};

type Props = {
  /**
   * Used as the image source only. The spoken label comes from the index.
   */
  url: string;
  /** Its place among the photos, which is all that a screen reader can say of it. */
  index: number;
  look: keyof typeof looks;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A photo of a schedule with the badge that says it can be enlarged. */
export function SchedulePhotoCard({ url, index, look, onPress, style }: Props) {
  const { gray, black, systemBackground } = Theme.useColors();
  const { size, radius, badge, icon } = looks[look];
  // The label counts from one, so index 0 is read as "Photo 1". The caller's style comes last and
  // can override the size, background and border. The image takes its size from the look, however,
  // so a size given through `style` changes the frame but not the picture.
  return (
    <Nork__UI_Button.RectButton
      accessibilityLabel={`${t('photo')} ${index + 1}`}
      onPress={onPress}
      style={[
        { ...size, borderRadius: radius, backgroundColor: systemBackground },
        NorkStyles.boxBorder(gray),
        style,
      ]}
    >
      <Nork__UI_ProgressiveImage sourceUrl={url} {...size} radius={radius} />
      <View
        style={[
          styles.badge,
          { width: badge, height: badge, backgroundColor: ColorTools.withAlpha(black, 0.4) },
        ]}
      >
        <Nork__UI_Icon.ZoomIcon width={icon} height={icon} fill="white" stroke="none" />
      </View>
    </Nork__UI_Button.RectButton>
  );
}

/**
 * A radius of 100 is more than half of either badge size, 25 or 42, so both come out as circles.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: Spacing.s2,
    bottom: Spacing.s2,
    borderRadius: 100,
    ...NorkStyles.center,
  },
});
