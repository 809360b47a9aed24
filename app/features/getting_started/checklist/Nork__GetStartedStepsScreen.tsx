/*
 * Loads the workspace's steps and shows the instruction and the rows for the first unfinished one.
 * When nothing is left that has to be done here, the checklist replaces itself with the tabs. The
 * steps are fetched again on reconnecting, and the answer alone decides whether the owner moves
 * on.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GetStartedSteps } from '#/features/getting_started/checklist/GetStartedSteps';
import { currentStepOf, isSetUpStep } from '#/features/getting_started/currentStep';
import { GuideInstruction } from '#/features/getting_started/Nork__HomeScreen_GetStartedSteps';
import { Nork__Product_Tour } from '#/features/getting_started/tours/Nork__Product_Tour';
import { WorkspaceGetStartedStepsNorkQuery } from '#/features/home/HomeOperations';
import type { WorkspaceGetStartedStep } from '#/graphql/fragments/profiles.generated';
import { navigate } from '#/navigation/api/navigate';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { QueryView } from '#/ui/status/QueryView';
import { useOnReconnect } from '#/ui/status/useOnReconnect';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type ChecklistProps = { steps: readonly WorkspaceGetStartedStep[]; refetch: () => Promise<void> };

function Checklist({ steps, refetch }: ChecklistProps) {
  // A step may have been finished, and only the answer lost.
  useOnReconnect(refetch);
  // TRY_WEB_APP does not hold the owner back: with the other steps finished and that one open, the
  // checklist is over. An empty list counts as over too, since `every` is true for it.
  const isOver = steps.every(({ name, state }) => name === 'TRY_WEB_APP' || state === 'FINISHED');
  // Navigating is a side effect and has to wait until the render is done. A reset, unlike a push,
  // leaves no checklist to go back to.
  useEffect(() => {
    if (isOver) navigate.reset({ name: 'MAIN_BOTTOM_TAB' });
  }, [isOver]);

  const currentStep = currentStepOf(steps);
  const isGuide = currentStep?.name === 'VIEW_PRODUCT_GUIDE';
  // The current step is chosen from the whole list, but the rows get only the set-up steps. When
  // the guide is current, the rows therefore draw nothing and the card stands alone, centred.
  return (
    <PageScrollView contentContainerStyle={[styles.page, isGuide && styles.centered]}>
      <GuideInstruction currentStep={currentStep} />
      <GetStartedSteps steps={steps.filter(isSetUpStep)} currentStep={currentStep} showDesc />
    </PageScrollView>
  );
}

/** What a new owner sees in place of the tabs, until the workspace is set up. */
export function Nork__GetStartedStepsScreen() {
  const { systemGroupedBackground: backgroundColor } = Theme.useColors();
  const { top, bottom } = useSafeAreaInsets();
  // Cached steps could be behind what the other screens have finished, so the network is asked on
  // each mount.
  const query = WorkspaceGetStartedStepsNorkQuery.use(undefined, { fetchPolicy: 'network-only' });
  return (
    <View style={[NorkStyles.flex, { backgroundColor, paddingTop: top, paddingBottom: bottom }]}>
      <QueryView query={query}>{(steps) => <Checklist steps={steps} refetch={query.refetch} />}</QueryView>
      <Nork__Product_Tour.PromptOnMounted name="app" />
    </View>
  );
}

/**
 * Short content has to grow to the full height, or centring it would have no effect.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingVertical: Spacing.s4 },
  centered: { justifyContent: 'center' },
});
