/*
 * Shows photos and videos as square tiles and opens them on a press. `Group` sizes the tiles by
 * the number of media, draws photos itself and leaves videos to `VideoAttachment`; both put a
 * `Frame` inside a pressable `Tile`. Photos open in a viewer that belongs to the group and shares
 * its `openIndex`, while a video opens its own screen. The long press is handed down through all
 * of them to the tile.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { VideoFrame } from '#/features/messaging/composer/VideoFrame';
import type { ChatAttachment } from '#/graphql/fragments/chat.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__PhotosViewer } from '#/ui/images/Nork__PhotosViewer';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { currentScreenWidth, paddingSize, columnSize, gutterSize } = GridMetrics;
/** The widest picture in a bubble. */
const maxSize = currentScreenWidth - 2 * paddingSize - columnSize - gutterSize;
/**
 * From two media on, the tiles stand in two columns. With a `maxSize` of 300 and an `s4` of 16
 * each would be 142 wide, which leaves 16 for the gap between them.
 */
const tileSize = (count: number) => (count > 1 ? (maxSize - Spacing.s4) / 2 : maxSize - Spacing.s2);

/**
 * Without a `url` only the border and the children are drawn, as for a video whose picture is not
 * there yet.
 */
type FrameProps = { url: string | undefined; size: number; children?: ReactNode };

/**
 * The size serves as the image's key, so a change of size mounts a new image instead of keeping
 * one laid out for the old size.
 */
function Frame({ url, size, children }: FrameProps) {
  const { separator: borderColor } = Theme.useColors();
  return (
    <View style={[styles.frame, { width: size, height: size, borderColor }]}>
      {url !== undefined && (
        // The image follows only its address.
        <Nork__UI_ProgressiveFastImage key={size} sourceUrl={url} width={size} height={size} radius={8} />
      )}
      {children}
    </View>
  );
}

/** A picture takes the touch, so it has to open the menu of its message itself. */
type Menu = { onLongPress?: () => void };
type TileProps = Menu & { label: string; onPress: () => void; children: ReactNode };

/**
 * The long press props are spread last and only if there is a handler, so a tile without a menu
 * keeps the plain behavior of `Pressable`.
 */
function Tile({ label, onLongPress, ...props }: TileProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...props}
      {...(onLongPress && menuOnLongPress(onLongPress))}
    />
  );
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Fractions of a second are dropped: 65900 ms are 65 seconds and give "01:05". Hours are not split
 * off, so 3600000 ms give "60:00".
 */
function formatDuration(milliseconds: number): string {
  const seconds = Math.trunc(milliseconds / 1000);
  return `${twoDigits(Math.trunc(seconds / 60))}:${twoDigits(seconds % 60)}`;
}

/**
 * Only `type` and `url` are required, so pictures from blocks, which have nothing else, fit as
 * well as real attachments.
 */
type Media = Pick<ChatAttachment, 'type' | 'url'> & Partial<Pick<ChatAttachment, 'thumbUrl' | 'metadata'>>;

function VideoAttachment({ video, size, onLongPress }: Menu & { video: Media; size: number }) {
  const { url, thumbUrl, metadata } = video;
  // A frame is taken from the video only if the server sent no thumbnail; otherwise the hook gets
  // no address.
  const { frame, generating } = VideoFrame.use(thumbUrl ? undefined : url);
  // Without a numeric duration both the pill and the label go without it, and `trim` removes the
  // space left in the label. A duration of 0 is shown as "00:00".
  const duration = typeof metadata?.duration === 'number' ? formatDuration(metadata.duration) : undefined;
  const { white } = Theme.useColors();
  return (
    <Tile
      label={`${t('accessibility.play_video')} ${duration ?? ''}`.trim()}
      onPress={() => navigate('VIDEO_SCREEN', { uri: url })}
      onLongPress={onLongPress}
    >
      <View style={styles.video}>
        <Frame url={thumbUrl || frame} size={size}>
          {generating && <Nork__UI_LoadingSpinner color={white} containerStyle={styles.over} />}
          <View style={styles.pill}>
            <VideoFrame.PlayMark width={12} height={18} />
            {duration && (
              <Nork__UI_Text.Footnote color="white" style={NorkStyles.textBold}>
                {duration}
              </Nork__UI_Text.Footnote>
            )}
          </View>
        </Frame>
      </View>
    </Tile>
  );
}

/** Photos and videos side by side. A photo opens the viewer on all photos of the group. */
function Group({ media, onLongPress }: Menu & { media: readonly Media[] }) {
  // Undefined means that no photo is open. The viewer sets it as well, through `setActiveIndex`.
  const [openIndex, setOpenIndex] = useState<number>();
  const size = tileSize(media.length);
  // The viewer counts photos only. In a group of a video and two photos, the first photo is 1 in
  // `media` but 0 here, so a press looks up the address instead of using the tile's index.
  const photoUrls = media.flatMap(({ type, url }) => (type === 'PHOTO' ? [url] : []));

  function renderTile(one: Media, index: number) {
    if (one.type === 'VIDEO')
      return <VideoAttachment key={index} video={one} size={size} onLongPress={onLongPress} />;
    // Media that are neither photo nor video get no tile.
    if (one.type !== 'PHOTO') return null;
    return (
      <Tile
        key={index}
        label={t('accessibility.open_photo')}
        onPress={() => setOpenIndex(photoUrls.indexOf(one.url))}
        onLongPress={onLongPress}
      >
        <Frame url={one.thumbUrl || one.url} size={size} />
      </Tile>
    );
  }
  return (
    <View style={styles.group}>
      {media.map(renderTile)}
      <Nork__PhotosViewer photoUrls={photoUrls} activeIndex={openIndex} setActiveIndex={setOpenIndex} />
    </View>
  );
}

/**
 * The dark ground of `video` shows through while its frame has no picture, so that the white
 * spinner and play mark can be seen. `over` and `pill` lie on top of the picture and are placed
 * relative to the frame.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.s2, marginTop: Spacing.s2 },
  frame: { borderWidth: StyleSheet.hairlineWidth, borderRadius: 8, overflow: 'hidden' },
  video: { backgroundColor: 'rgba(0, 0, 0, 0.8)', borderRadius: 8 },
  over: { ...NorkStyles.center, position: 'absolute', inset: 0 },
  pill: {
    position: 'absolute',
    left: Spacing.s3,
    bottom: Spacing.s3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s1,
    paddingHorizontal: Spacing.s2,
    borderRadius: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});

/**
 * `maxSize` is shared because a picture block outside a group is drawn at that size with `Frame`
 * alone.
 */
export const Pictures = { maxSize, Frame, Group };
