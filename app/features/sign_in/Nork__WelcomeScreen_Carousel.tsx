/*
 * Puts the home page and the slides into one looping carousel with dots below. The index lives
 * here: the carousel reports each change of page, and the dots and the status bar follow it.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Nork__WelcomeScreen_CarouselHome } from '#/features/sign_in/Nork__WelcomeScreen_CarouselHome';
import { Nork__WelcomeScreen_CarouselItem } from '#/features/sign_in/Nork__WelcomeScreen_CarouselItem';
import { t } from '#/i18n/I18n';
import { Carousel } from '#/ui/controls/Carousel';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { StatusBarOver } from '#/ui/theme/StatusBarOver';

/**
 * name is part of the translation keys, so it can change only together with the texts. scale makes
 * one picture smaller than the others: in a window higher than 800 the first gets 90 * 0.75 =
 * 67.5%.
 */
const slides = [
  { Image: Illustrations.ScheduleFaster, name: 'slide1', scale: 0.75 },
  { Image: Illustrations.TrackWorkHoursEasier, name: 'slide2', scale: 1 },
  { Image: Illustrations.SimpleCommunication, name: 'slide3', scale: 1 },
  { Image: Illustrations.GetMoreDone, name: 'slide4', scale: 1 },
] as const;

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
  // Index 0 is the home page, whose coloured cells reach up under the status bar. The other pages
  // leave the top inset free and need no ground set for it.
  return (
    <>
      {index === 0 && <StatusBarOver ground="light" />}
      <Carousel
        loop
        pages={pages}
        index={index}
        onIndexChange={setIndex}
        label={t('welcome_screen.home.title')}
      />
      <Carousel.Dots count={pages.length} index={index} />
    </>
  );
}
