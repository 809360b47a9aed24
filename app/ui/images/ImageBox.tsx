import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { splitStyle } from '#/ui/theme/splitStyle';
import { Theme } from '#/ui/theme/Theme';

export type ProgressiveImageProps = {
  sourceUrl: string;
  style?: StyleProp<ViewStyle>;
  width: number;
  height: number;
  radius?: number;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  /** In place of an image that can't be loaded. */
  fallbackImage?: ReactNode;
  /** Under the image while it loads: a grey area unless given, nothing with `null`. */
  placeholder?: ReactNode;
};

const Styles = {
  imageOverlay: (borderRadius: number): ImageStyle => ({ ...StyleSheet.absoluteFill, borderRadius }),
  viewContainer: (width: number, height: number): ViewStyle => ({
    width,
    height,
    position: 'relative',
    alignItems: 'center',
    justifyContent: 'center',
  }),
};

type SkeletonProps = { width: number; height: number; radius: number; style?: StyleProp<ViewStyle> };

function Skeleton({ width, height, radius, style }: SkeletonProps) {
  const { gray6 } = Theme.useColors();
  return <View style={[{ width, height, borderRadius: radius, backgroundColor: gray6 }, style]} />;
}

type Props = Omit<ProgressiveImageProps, 'sourceUrl' | 'resizeMode'> & {
  loading: boolean;
  failed: boolean;
  /** Takes the style that lays the image over the box. */
  renderImage: (style: ImageStyle) => ReactNode;
};

/** The room of a remote image: it has its size from the start, so that nothing moves when the image arrives. */
function Box({
  style,
  width,
  height,
  radius = 0,
  fallbackImage,
  placeholder,
  loading,
  failed,
  renderImage,
}: Props) {
  // Margins and the like are the box's alone: what lies in it would be moved or faded twice.
  const { inner } = splitStyle(style);
  const size = { width, height, radius };
  return (
    <View style={[style, Styles.viewContainer(width, height)]}>
      {failed ? (
        (fallbackImage ?? (
          <Nork__UI_Text.Body color="secondaryLabel" style={NorkStyles.textCenter}>
            {t('load_photo_failed')}
          </Nork__UI_Text.Body>
        ))
      ) : (
        <>
          {loading && (placeholder === undefined ? <Skeleton {...size} style={inner} /> : placeholder)}
          {renderImage({ ...Styles.imageOverlay(radius), height, width, ...(inner as ImageStyle) })}
        </>
      )}
    </View>
  );
}

export const ImageBox = { Box, Skeleton, Styles };
