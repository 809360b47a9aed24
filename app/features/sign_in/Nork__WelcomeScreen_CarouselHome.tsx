/*
 * Shows four people on coloured cells, two by two, above a title and a text. The sizes of the
 * pictures are worked out once, when the module loads, and are exported with the cell so that
 * others can draw the same.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { t } from '#/i18n/I18n';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { isLongScreen, isIOS } = SharedUtils.PlatformEx;
/**
 * Read once, so the sizes below don't follow a later change of the window, unlike the height that
 * the component asks for at each render.
 */
const { currentScreenWidth } = GridMetrics;

// The phones of one platform are a little taller.
const proportion = isIOS ? 0.9 * 1.035860655737705 : 0.9;
/**
 * On a long screen 400 wide a picture is 200 wide and 180 high, or about 186 on iOS. On a shorter
 * screen of that width it is a square of about 133.
 */
const imageWidth = isLongScreen ? currentScreenWidth / 2 : currentScreenWidth / 3;
const imageHeight = isLongScreen ? imageWidth * proportion : imageWidth;

/**
 * The colour is also the key of its cell, so no two people may share one.
 */
const people = [
  { Person: Illustrations.WelcomePerson1, backgroundColor: '#7EEE7B' },
  { Person: Illustrations.WelcomePerson2, backgroundColor: '#B297FF' },
  { Person: Illustrations.WelcomePerson3, backgroundColor: '#FD6098' },
  { Person: Illustrations.WelcomePerson4, backgroundColor: '#FCEF77' },
];

/**
 * Fills a quarter of the block of pictures, with its child centred from side to side.
 */
function ImageWrapper({ children, backgroundColor }: { children: ReactNode; backgroundColor: string }) {
  return <View style={[styles.cell, { backgroundColor }]}>{children}</View>;
}

function CarouselHome() {
  // The limit itself counts as low: a window exactly 800 high gets Title3.
  const Content = useWindowDimensions().height > 800 ? Nork__UI_Text.Title2Regular : Nork__UI_Text.Title3;
  return (
    <View style={styles.page}>
      <View style={styles.images}>
        {people.map(({ Person, backgroundColor }) => (
          <ImageWrapper key={backgroundColor} backgroundColor={backgroundColor}>
            <Person width={imageWidth} height="100%" />
          </ImageWrapper>
        ))}
      </View>
      <View style={styles.texts}>
        <Nork__UI_Text.BigTitle style={NorkStyles.textCenter}>
          {t('welcome_screen.home.title')}
        </Nork__UI_Text.BigTitle>
        <Content style={[NorkStyles.textCenter, styles.content]}>{t('welcome_screen.home.content')}</Content>
      </View>
    </View>
  );
}

/**
 * Cells half as wide as the screen wrap into two rows, hence twice the height of a picture. That
 * height is where the block starts from; flexShrink lets it give way, and the cells at 50% and the
 * people at 100% shrink along with it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', marginBottom: 30 },
  // On a low screen they leave the texts the room that these need.
  images: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    width: currentScreenWidth,
    height: 2 * imageHeight,
    overflow: 'hidden',
  },
  cell: { width: currentScreenWidth / 2, height: '50%', alignItems: 'center' },
  texts: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingTop: Spacing.s2,
    paddingHorizontal: GridMetrics.paddingSize,
  },
  content: { marginTop: Spacing.s2 },
});

/** The first page: the people for whom the application is made. */
export const Nork__WelcomeScreen_CarouselHome = Object.assign(CarouselHome, {
  HomeImage: { imageWidth, imageHeight, ImageWrapper },
});
