/*
 * Draws the card in which a guide with a portrait speaks, either as instructions that follow the
 * current step or as the closing offer of the product guide. Both forms share one frame. For the
 * instructions, the order of the step becomes a target page; after a short delay one shared value
 * is animated towards it, and each page works out its own opacity and shift from its distance to
 * that value. The offer has two buttons and leaves the consequences to its callers and to the web
 * view.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { HelpCentre } from '#/core/HelpCentre';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Confetti } from '#/ui/status/Nork__UI_Confetti';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { clipped } from '#/ui/theme/clipped';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { slideMotion } from '#/ui/theme/slideMotion';
import { Theme } from '#/ui/theme/Theme';

const { Headline, Body } = Nork__UI_Text;

const portraitSize = 44;
/**
 * What is left for the text beside the portrait: the screen without the card's two margins, the
 * padding on both sides, the gap and the portrait. It is computed once, when the module loads, and
 * has to change along with those styles.
 */
const pageWidth = GridMetrics.currentScreenWidth - 2 * GridMetrics.marginSize - 3 * Spacing.s4 - portraitSize;
const stackInterval = 18;
const slideDelay = 500;

type Instruction = { heading: string; content: string };

/**
 * The footer stands outside the padded body, so its lines and buttons reach the edges of the card.
 */
function Frame({ children, footer }: { children: ReactNode; footer?: ReactNode }) {
  const { secondarySystemGroupedBackground } = Theme.useColors();
  return (
    <View style={[styles.card, { backgroundColor: secondarySystemGroupedBackground }]}>
      <View style={styles.body}>
        <View style={styles.portrait}>
          <Illustrations.GuideProfilePicture width={portraitSize} height={portraitSize} />
        </View>
        {children}
      </View>
      {footer}
    </View>
  );
}

function Words({ heading, content }: Instruction) {
  return (
    <View style={styles.words}>
      <Headline>{heading}</Headline>
      <Body>{content}</Body>
    </View>
  );
}

type PageProps = Instruction & { page: number; position: SharedValue<number>; isInFront: boolean };

/** Waits in the stack behind the page in front, and leaves to the left. */
function Page({ page, position, isInFront, ...instruction }: PageProps) {
  // Halfway from page 1 to page 2 the position is 1.5. Page 1 has distance -0.5, so it is half
  // transparent and half a page width to the left; page 2 has 0.5, is just as transparent and 9 to
  // the right. From a distance of 1 on, a page is invisible.
  const place = useAnimatedStyle(() => {
    const distance = page - position.value;
    return {
      opacity: Math.max(0, 1 - Math.abs(distance)),
      transform: [{ translateX: distance * (distance < 0 ? pageWidth : stackInterval) }],
    };
  });
  // Pages that are only transparent would still be read out by a screen reader, so all but the one
  // in front are hidden from it.
  return (
    <Animated.View aria-hidden={!isInFront} style={[styles.page, place]}>
      <Words {...instruction} />
    </Animated.View>
  );
}

type InstructionsProps = {
  /** One for each step, the first for the order 1. */
  instructions: readonly Instruction[];
  /** Of the current step. */
  order?: number;
};

/** Only the current step turns the pages. Page 0 is empty, so that the greeting slides in. */
function Instructions({ instructions, order = 0 }: InstructionsProps) {
  // An order beyond the last instruction stays on the last page, so 5 with three instructions
  // gives 3. Without a current step it is 0, the empty page.
  const target = Math.min(order, instructions.length);
  // Only the first page slides in on mounting. With a target of 3 the card opens on page 3 at
  // once, and the later animation has no way to go.
  const [shown, setShown] = useState(target === 1 ? 0 : target);
  const position = useSharedValue(shown);
  // A target that changes within the delay clears the old timer, so the pages go straight to the
  // newest one. The cleanup also keeps the timer from setting state after unmounting.
  useEffect(() => {
    const timer = setTimeout(() => {
      // Changes as the slide starts, so screen readers get the new page without waiting for the
      // animation.
      setShown(target);
      position.value = withTiming(target, slideMotion);
    }, slideDelay);
    return () => clearTimeout(timer);
  }, [target, position]);

  return (
    <Frame>
      <View style={styles.stack}>
        {instructions.map((instruction, index) => (
          <Page
            key={instruction.content}
            {...instruction}
            page={index + 1}
            position={position}
            isInFront={index + 1 === shown}
          />
        ))}
      </View>
    </Frame>
  );
}

type ProductGuideProps = {
  /** The workspace's step that closing the guide finishes. */
  viewProductGuideStepId?: string;
  onShow?: () => void;
  onLater: () => void;
};

function ProductGuide({ viewProductGuideStepId, onShow, onLater }: ProductGuideProps) {
  // The step isn't finished here: its id travels on to the web view.
  const showMe = () => {
    Analytics.logEvent(AnalyticEvents.finishGetStartedStep_ProductGuide_Watch);
    onShow?.();
    navigate('WEB_VIEW_SCREEN', {
      title: t('workspace_screen.product_guidelines'),
      uri: HelpCentre.url,
      viewProductGuideStepId,
    });
  };
  // Only logs and reports; what "later" means is up to the caller.
  const maybeLater = () => {
    Analytics.logEvent(AnalyticEvents.finishGetStartedStep_ProductGuide_NotWatch);
    onLater();
  };
  // The confetti is part of the footer, so it comes with this offer and not with the instructions.
  const buttons = (
    <>
      <Nork__UI_Confetti numberOfParticles={42} stopY={0.9} />
      <Nork__UI_SeparatorLine marginLeft={0} />
      <Nork__UI_Button style={styles.button} onPress={showMe}>
        <Headline color="indigo">{t('home_screen.get_started_steps.instruction.finish.ok_show_me')}</Headline>
      </Nork__UI_Button>
      <Nork__UI_SeparatorLine marginLeft={0} />
      <Nork__UI_Button style={styles.button} onPress={maybeLater}>
        <Body color="indigo">{t('maybe_later')}</Body>
      </Nork__UI_Button>
    </>
  );
  return (
    <Frame footer={buttons}>
      <View style={NorkStyles.flex}>
        <Words
          heading={t('home_screen.get_started_steps.instruction.finish.heading')}
          content={t('home_screen.get_started_steps.instruction.finish.content')}
        />
      </View>
    </Frame>
  );
}

/** The grouped background on which a card and its steps stand in a home. */
function Block({ children }: { children: ReactNode }) {
  const { systemGroupedBackground } = Theme.useColors();
  return <View style={[styles.block, { backgroundColor: systemGroupedBackground }]}>{children}</View>;
}

/**
 * A page's negative right margin cancels its full width, which puts the next page on top of it.
 * The stack clips what slides out to the left, and it takes no touches. Half the size as radius
 * makes the portrait round.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: Spacing.s4 },
  card: { marginHorizontal: GridMetrics.marginSize, borderRadius: Spacing.card, ...clipped },
  body: { flexDirection: 'row', minHeight: 128, padding: Spacing.s4, gap: Spacing.s4 },
  portrait: { width: portraitSize, height: portraitSize, borderRadius: portraitSize / 2, ...clipped },
  words: { gap: Spacing.s1 },
  stack: { flex: 1, flexDirection: 'row', pointerEvents: 'none', ...clipped },
  // All pages lie in one place and in the flow, so the card is as high as the longest text.
  page: { width: '100%', marginRight: '-100%' },
  button: { height: 56 },
});

/** The card in which the guide speaks, to owners and employees alike. */
export const GuideCard = { Block, Instructions, ProductGuide };
