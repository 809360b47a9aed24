/*
 * Lays out guideline rows, linked text, walkthrough bubbles and folding lists as titled blocks on
 * one gallery page. The content is fixed sample data; the only state is the walkthrough step,
 * which the bubble's callbacks write and the next render hands back to it. The accordion lists
 * share one row renderer, and the last of them also uses it for the row that follows its items.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_AccordionList } from '#/ui/lists/Nork__UI_AccordionList';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Theme } from '#/ui/theme/Theme';

const tasks = ['Open the shutters', 'Count the till', 'Switch on the oven'];
/**
 * Mixes a mail address, a full link, a bare domain with a full stop right behind it, and a phone
 * number, so the link block meets different forms and the punctuation around them.
 */
const text =
  'The key is with ann@example.com, the plan on https://www.example.com/plans/ and example.com. Call 555 0100.';

export function GalleryGuidance() {
  const { label, secondarySystemBackground } = Theme.useColors();
  // Starts in the middle, at 3 of 5. Next computes `(step % 5) + 1`, so 3 becomes 4 and 5 wraps to
  // 1, while Skip jumps to 5. The 5 in both callbacks has to match `totalStep`.
  const [step, setStep] = useState(3);
  const { Position, JobSite, Schedule, Checklist, MessageBoard } = Nork__UI_InfoGuidelineRow;
  const bubble = { padding: 16, borderRadius: 12, backgroundColor: secondarySystemBackground };
  // A plain function rather than a component: the lists take it as `renderItem`, and the last
  // block calls it directly for `extraItems`. It must therefore stay free of hooks.
  const item = (task: string) => (
    <View style={styles.task}>
      <Nork__UI_Text.Body>{task}</Nork__UI_Text.Body>
    </View>
  );
  return (
    <View>
      <Block title="Guideline rows" wide>
        <Position />
        <JobSite />
        <Schedule />
        <Checklist />
        <MessageBoard />
      </Block>
      <Block title="AutoLink">
        <AutoLinkText.AutoLink text={text} style={{ color: label, fontSize: 17, lineHeight: 22 }} />
      </Block>
      <Block title="Walkthrough: a step of several, a single hint">
        <View style={bubble}>
          <Nork__UI_WalkthroughTooltipContent
            title="Publish the week"
            content="Your team sees a shift once it is published."
            totalStep={5}
            currentStep={step}
            onNext={() => setStep((step % 5) + 1)}
            onSkip={() => setStep(5)}
          />
        </View>
        <View style={[bubble, { marginTop: 12 }]}>
          <Nork__UI_WalkthroughTooltipContent
            title="Pick a colour"
            content="Shifts of this position take it."
            totalStep={1}
            currentStep={1}
            onNext={() => {}}
          />
        </View>
      </Block>
      <Block title="Accordion: open, folded, empty, with something after the rows" wide>
        <Nork__UI_AccordionList
          header={<Nork__UI_Text.Headline>Opening</Nork__UI_Text.Headline>}
          items={tasks}
          renderItem={item}
          itemHeight={48}
        />
        <Nork__UI_AccordionList
          header={<Nork__UI_Text.Headline>Closing</Nork__UI_Text.Headline>}
          items={tasks}
          renderItem={item}
          itemHeight={48}
          isOpen={false}
        />
        <Nork__UI_AccordionList
          header={<Nork__UI_Text.Headline>Cleaning</Nork__UI_Text.Headline>}
          items={[]}
          renderItem={item}
          itemHeight={56}
          extraItems={item('Always here')}
        />
      </Block>
    </View>
  );
}

/**
 * One less than the `itemHeight` of 48 that the two filled lists are given; change the two numbers
 * together.
 */
const styles = StyleSheet.create({
  task: { height: 47, paddingHorizontal: GridMetrics.marginSize, justifyContent: 'center' },
});
