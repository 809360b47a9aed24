import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EndlessPager } from '#/features/sign_in/EndlessPager';
import { Nork__WelcomeScreen_CarouselHome } from '#/features/sign_in/Nork__WelcomeScreen_CarouselHome';
import { Nork__WelcomeScreen_CarouselItem } from '#/features/sign_in/Nork__WelcomeScreen_CarouselItem';
import { t } from '#/i18n/I18n';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const slides = [
  { Image: Illustrations.ScheduleFaster, name: 'slide1', scale: 0.75 },
  { Image: Illustrations.TrackWorkHoursEasier, name: 'slide2', scale: 1 },
  { Image: Illustrations.SimpleCommunication, name: 'slide3', scale: 1 },
  { Image: Illustrations.GetMoreDone, name: 'slide4', scale: 1 },
] as const;

function Dots({ count, index }: { count: number; index: number }) {
  const { indigo, separator } = Theme.useColors();
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, page) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={page}
          style={[styles.dot, { backgroundColor: page === index ? indigo : separator }]}
        />
      ))}
    </View>
  );
}

/** What the application does, in five pages. */
export function Nork__WelcomeScreen_Carousel() {
  const [index, setIndex] = useState(0);
  const percent = useWindowDimensions().height > 800 ? 90 : 70;
  const pages = [
    <Nork__WelcomeScreen_CarouselHome key="home" />,
    ...slides.map(({ Image, name, scale }) => (
      <Nork__WelcomeScreen_CarouselItem
        key={name}
        image={<Image width={`${percent * scale}%`} height={`${percent * scale}%`} />}
        title={t(`welcome_screen.${name}.title`)}
        content={t(`welcome_screen.${name}.content`)}
      />
    )),
  ];
  return (
    <>
      <EndlessPager pages={pages} onIndexChange={setIndex} label={t('welcome_screen.home.title')} />
      <Dots count={pages.length} index={index} />
    </>
  );
}

const styles = StyleSheet.create({
  dots: { ...NorkStyles.center, flexDirection: 'row', gap: Spacing.s2, height: 40 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
