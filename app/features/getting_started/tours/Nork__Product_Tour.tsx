/*
 * Shows slides in a carousel, with a title, dots and a close button laid over them and a next or
 * finish button below. One index in the tour component drives the page, the dots and the button
 * alike. Each slide is wrapped in a context that says whether it is the current page of a focused
 * screen, so a moving picture can stop when it isn't. A separate component that renders nothing
 * opens a tour after a delay, if the store does not list it as viewed.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Carousel } from '#/ui/controls/Carousel';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { useFootMargin } from '#/ui/keyboard/useFootMargin';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Title2, Body } = Nork__UI_Text;

const promptDelay = 1500;
/**
 * Room kept free at the top of each picture, because the heading is positioned over the slides and
 * takes no space of its own.
 */
const headingHeight = 84;

export type Slide = {
  image: ReactNode;
  title: string;
  /** "###" separates its paragraphs. */
  description: string;
};

/**
 * The default is true, so a picture rendered outside a tour counts as being in front.
 */
const IsInFront = createContext(true);
/** For a picture that moves only while its slide shows. */
const useIsInFront = () => useContext(IsInFront);

/**
 * 'One ### Two' is split and trimmed into the paragraphs 'One' and 'Two'. The paragraphs serve as
 * keys, so those of one slide must differ.
 */
function CarouselItem({ item: { image, title, description } }: { item: Slide }) {
  const { top } = useSafeAreaInsets();
  const { revertButtonBackground } = Theme.useColors();
  return (
    <View style={[NorkStyles.flex, { backgroundColor: revertButtonBackground, paddingTop: top }]}>
      <View style={styles.picture}>{image}</View>
      <InnerScrollView tabIndex={0} style={NorkStyles.flex} contentContainerStyle={styles.texts}>
        <Title2>{title}</Title2>
        {description.split('###').map((paragraph) => (
          <Body key={paragraph}>{paragraph.trim()}</Body>
        ))}
      </InnerScrollView>
    </View>
  );
}

/**
 * Slide titles serve as keys for the pages, so they must be unique within a tour.
 */
function Tour({ items, title = t('product_tour_screen.title') }: { items: Slide[]; title?: string }) {
  const { top } = useSafeAreaInsets();
  const paddingBottom = useFootMargin();
  const { revertButtonBackground } = Theme.useColors();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [index, setIndex] = useState(0);
  // With 4 slides, index 3 is the last and the button closes the tour instead of counting on to 4.
  // An empty list also counts as being at the end, since 0 >= -1.
  const isLast = index >= items.length - 1;
  const close = () => navigation.goBack();
  return (
    <View style={NorkStyles.flex}>
      <Carousel
        label={title}
        index={index}
        onIndexChange={setIndex}
        hasControls
        pages={items.map((item, page) => (
          <IsInFront key={item.title} value={isFocused && page === index}>
            <CarouselItem item={item} />
          </IsInFront>
        ))}
      />
      <View style={[styles.heading, { top: top + Spacing.s4 }]}>
        <Title2 accessibilityRole="header" numberOfLines={1} style={NorkStyles.textCenter}>
          {title}
        </Title2>
        <Carousel.Dots count={items.length} index={index} size={6} />
      </View>
      <View style={[styles.close, { top: top + Spacing.s4 }]}>
        <Nork__UI_Button.CloseIconButton iconColor="indigo" onPress={close} />
      </View>
      <GridLayout.Row
        style={{
          backgroundColor: revertButtonBackground,
          paddingTop: Spacing.s2,
          paddingBottom,
        }}
      >
        <Nork__UI_Button.PrimaryButton
          text={t(isLast ? 'product_tour_screen.finish' : 'next')}
          onPress={isLast ? close : () => setIndex(index + 1)}
        />
      </GridLayout.Row>
    </View>
  );
}

/** Opens a tour that this phone has not shown yet, unless the person has gone on to something else by then. */
function PromptOnMounted({ name = '' }: { name?: string }) {
  const navigation = useNavigation();
  useEffect(() => {
    if (AppStoreSetup.getAppState().session.viewedProductTours.includes(name)) return;
    // The focus check on firing covers a screen that was already out of focus when the timer
    // started, for which no blur event would come.
    const timer = setTimeout(() => {
      if (navigation.isFocused()) navigate('PRODUCT_TOUR_MODAL_SCREEN', { name });
    }, promptDelay);
    // A blur cancels the prompt, and coming back does not restart it: someone who leaves after
    // 1000 ms and returns at 1200 ms sees no tour until the effect runs again, for example on a
    // new mount.
    const unsubscribe = navigation.addListener('blur', () => clearTimeout(timer));
    // Without this, a timer left over from an unmounted component or an earlier name could still
    // open its tour.
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [name, navigation]);
  return null;
}

/**
 * The heading ignores touches, so a swipe that starts on it reaches the carousel underneath.
 */
const styles = StyleSheet.create({
  picture: { height: '65%', paddingTop: headingHeight },
  texts: { gap: Spacing.s2, paddingHorizontal: GridMetrics.marginSize, paddingTop: Spacing.s3 },
  heading: { position: 'absolute', left: 44, right: 44, pointerEvents: 'none' },
  close: { position: 'absolute', right: Spacing.s3 },
});

/** A few slides over the whole screen, each a picture with a title and some lines of text. */
export const Nork__Product_Tour = Object.assign(Tour, { CarouselItem, PromptOnMounted, useIsInFront });
