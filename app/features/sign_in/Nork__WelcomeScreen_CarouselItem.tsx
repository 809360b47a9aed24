/*
 * Shows one slide of the carousel: a picture, a title and a text cut into sentences. The caller
 * supplies the picture already sized, and this page gives it a box whose shape depends on the
 * phone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { isLongScreen, isIOS } = SharedUtils.PlatformEx;
const { currentScreenWidth } = GridMetrics;
/**
 * Width divided by height, so the larger number makes the lower box. At a width of 400 the first
 * gives about 314 and the second about 239.
 */
const imageProportions = isIOS && isLongScreen ? 1.2755102040816326 : 1.6741071428571428;

type Props = {
  image: ReactNode;
  title: string;
  /** Its sentences are separated by "###". */
  content: string;
};

/**
 * A content of 'One.###Two.' becomes two texts, each with its own space below. Without the mark it
 * stays a single text.
 */
export function Nork__WelcomeScreen_CarouselItem({ image, title, content }: Props) {
  // The page starts at the upper edge of the screen, so it has to keep its picture clear of the
  // status bar by itself.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.image}>{image}</View>
      <View style={styles.texts}>
        <Nork__UI_Text.BigTitle style={[NorkStyles.textCenter, styles.title]}>{title}</Nork__UI_Text.BigTitle>
        {content.split('###').map((sentence, index) => (
          <Nork__UI_Text.Title3
            // biome-ignore lint/suspicious/noArrayIndexKey: a sentence is its place
            key={`sentence_${index}`}
            style={[NorkStyles.textCenter, styles.sentence]}
          >
            {sentence}
          </Nork__UI_Text.Title3>
        ))}
      </View>
    </View>
  );
}

/**
 * When room is short the picture's box gives way, as only it may shrink. When there is room to
 * spare, the texts take it and stay in the middle of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', marginBottom: 44, paddingHorizontal: Spacing.s2 },
  image: {
    ...NorkStyles.center,
    flexShrink: 1,
    width: currentScreenWidth,
    height: currentScreenWidth / imageProportions,
  },
  texts: { flexGrow: 1, justifyContent: 'center' },
  title: { marginBottom: Spacing.s6 },
  sentence: { lineHeight: 30, marginBottom: Spacing.s4 },
});
