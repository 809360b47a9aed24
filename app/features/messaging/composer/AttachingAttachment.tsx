/*
 * Draws a picked file as a square thumbnail with a small cross on its corner. Images are shown
 * from their own path and videos through a frame taken from the file. While the file uploads a
 * spinner covers the square, and an error turns both the border and the cross's badge red; the
 * words of the error are left to the composer.
 */
import { StyleSheet, View } from 'react-native';
import { isVideo, type PendingAttachment } from '#/features/messaging/composer/usePendingAttachments';
import { VideoFrame } from '#/features/messaging/composer/VideoFrame';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * One grid column. The composer works out the height of its thumbnail rows from the same measure,
 * so the two have to change together.
 */
const size = GridMetrics.columnSize;

function Picture({ url }: { url: string }) {
  return <Nork__UI_ProgressiveFastImage sourceUrl={url} width={size} height={size} />;
}

/**
 * Until a frame is there, a play mark on a dark veil takes its place. Afterwards the frame is
 * drawn like any other picture, without the mark.
 */
function VideoAttachment({ path }: { path: string }) {
  const { frame } = VideoFrame.use(path);
  if (frame) return <Picture url={frame} />;
  return (
    <View style={styles.veil}>
      <VideoFrame.PlayMark width={20} height={28} />
    </View>
  );
}

type Props = { attachment: PendingAttachment; onRemove: () => void };

/**
 * The whole thumbnail is the touch target, not just the cross, and it can be removed in every
 * state, uploading included.
 */
function Thumbnail({ attachment: { object, uploading, error }, onRemove }: Props) {
  const { separator, red, white, gray } = Theme.useColors();
  const border = error
    ? { borderWidth: 1, borderColor: red }
    : { borderWidth: StyleSheet.hairlineWidth, borderColor: separator };
  return (
    <Nork__UI_TouchableContainer accessibilityLabel={t('accessibility.remove_attachment')} onPress={onRemove}>
      <View style={[styles.square, border]}>
        {isVideo(object) ? <VideoAttachment path={object.path} /> : <Picture url={object.path} />}
        {uploading && <Nork__UI_LoadingSpinner color={white} containerStyle={styles.veil} />}
      </View>
      <View style={[styles.remove, { backgroundColor: error ? red : gray, borderColor: white }]}>
        <Nork__UI_Icon.XIcon width={9} height={9} fill="white" stroke="none" />
      </View>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * `square` clips what it holds, so the badge is its sibling and not its child; inside, the part
 * reaching over the corner would be cut off. A radius of 12 on a side of 24 makes the badge round.
 */
const styles = StyleSheet.create({
  square: { width: size, height: size, borderRadius: 4, overflow: 'hidden' },
  veil: { ...NorkStyles.center, position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  remove: {
    ...NorkStyles.center,
    position: 'absolute',
    top: -Spacing.s2,
    right: -Spacing.s2,
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
  },
});

/** A picked file before it is sent. A press removes it. */
export const AttachingAttachment = Object.assign(Thumbnail, { VideoAttachment });
