/*
 * Draws the welcome note as one scrolling page with an animated header, the sample-data offer, a
 * closing section and a button to start from scratch. The screen owns the sample-data request and
 * hands DemoData a function with callbacks for success and failure; DemoData decides when to leave
 * after a success. Scroll events steer the status bar and the arrow button, using a header height
 * measured at layout. Both ways out go through the same goToNextScreen.
 */
import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { DemoData } from '#/features/getting_started/welcome_note/DemoData';
import {
  WelcomeBgTop,
  WelcomeNoteConfetti,
  WelcomeNoteHifive,
} from '#/features/getting_started/welcome_note/drawings';
import { useGoToNextScreen } from '#/features/getting_started/welcome_note/useGoToNextScreen';
import { SignupOperations } from '#/features/sign_up/SignupOperations';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Confetti } from '#/ui/status/Nork__UI_Confetti';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { StatusBarOver } from '#/ui/theme/StatusBarOver';
import { Theme } from '#/ui/theme/Theme';

const { BigTitle, Title2, Title3, Body } = Nork__UI_Text;

/** Goes from 0 to 1, once. */
function useEntrance(delay: number) {
  const progress = useSharedValue(0);
  useEffect(() => {
    // Assigning the animation starts it after the delay, and it then eases out over 500 ms. The
    // shared value changes without rendering the component again.
    progress.value = withDelay(
      delay,
      withTiming(1, { duration: 500, easing: Easing.bezier(0.33, 1, 0.68, 1) }),
    );
  }, [delay, progress]);
  return progress;
}

/**
 * The title's progress runs from 500 to 1000 ms after mounting. Halfway, at 0.5, the title is 50
 * points below its place at 0.75 of its size, and the subtitle is 20 points below; at 1 both are
 * at rest.
 */
function useEntranceStyles() {
  const title = useEntrance(500);
  const content = useEntrance(600);
  return {
    title: useAnimatedStyle(() => ({
      opacity: title.value,
      transform: [{ translateY: 100 * (1 - title.value) }, { scale: 0.5 + title.value / 2 }],
    })),
    subtitle: useAnimatedStyle(() => ({
      opacity: title.value,
      transform: [{ translateY: interpolate(title.value, [0, 0.5, 1], [50, 20, 0], 'clamp') }],
    })),
    sections: useAnimatedStyle(() => ({
      opacity: content.value,
      transform: [{ translateY: 50 * (1 - title.value) }],
    })),
  };
}

/** Changes the workspace as it is stored now, unless another was opened since. */
function markSampleData(workspaceId: string): void {
  const { workspace } = AppStoreSetup.getAppState().session;
  // This also returns when no workspace is stored, since undefined differs from the given id.
  if (workspace?.id !== workspaceId) return;
  // The settings are copied, so the other settings stay and the state in the store is not changed
  // in place.
  const settings = { ...workspace.settings, hasSampleData: true };
  AppStoreSetup.store.dispatch(AppAction.Session.SetWorkspace({ ...workspace, settings }));
}

function Finish() {
  return (
    <View style={styles.finish}>
      <Title2>{t('welcome_note_owner.you_good')}</Title2>
      <Body>{t('welcome_note_owner.ready_going')}</Body>
      <WelcomeNoteHifive width="100%" height={150} />
    </View>
  );
}

/**
 * Floats over the page rather than scrolling with it. The bottom inset is added so that the button
 * stays clear of the system's own area there.
 */
function ArrowDownButton({ onPress }: { onPress: () => void }) {
  const { gray5 } = Theme.useColors();
  return (
    <View style={[styles.arrow, { bottom: useSafeAreaInsets().bottom + Spacing.s6 }]}>
      <Nork__UI_Button.RoundButton
        size={48}
        accessibilityLabel={t('see_more')}
        style={{ backgroundColor: gray5 }}
        onPress={onPress}
      >
        <Nork__UI_Icon.ArrowDownIcon width={20} height={20} fill="indigo" stroke="none" />
      </Nork__UI_Button.RoundButton>
    </View>
  );
}

/** The welcome note: the first thing that an owner sees after signing up. */
export function Nork__SignUp_Business_CongratsScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const { id: workspaceId } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const entrance = useEntranceStyles();
  const goToNextScreen = useGoToNextScreen();
  const [create, creating] = SignupOperations.CreateWorkspaceSampleDataNorkMutation.use();
  // Kept apart from creating, which covers only the request. After a success it stays true, so
  // starting from scratch remains disabled while the stages play out; only a failure clears it.
  const [isBusy, setBusy] = useState(false);

  const page = useRef<PageScrollView>(null);
  // A ref, because the position is needed only when the arrow is pressed and need not cause a
  // render on each scroll event.
  const offset = useRef(0);
  const [showsArrow, setShowsArrow] = useState(true);
  // It is 0 until the header has been laid out, and includes the top inset through the header's
  // padding.
  const headerHeight = useRef(0);
  // Starts true because the page opens at the top, before any scroll event has come in.
  const [isHeaderUnderClock, setHeaderUnderClock] = useState(true);
  function followScroll({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) {
    offset.current = contentOffset.y;
    // The header lies behind the status bar until its lower edge passes the inset. With a height
    // of 300 and an inset of 47, this turns false at an offset of 253, which is also where
    // createSampleData scrolls to.
    setHeaderUnderClock(contentOffset.y < headerHeight.current - top);
    // The arrow goes once less than about 100 points remain below. With a view of 700 and content
    // of 1400, it shows for offsets under 600 and comes back when scrolling up.
    setShowsArrow(layoutMeasurement.height + contentOffset.y < contentSize.height - 100);
  }

  function createSampleData(onDone: () => void, onFailed: () => void) {
    // Shared by both error callbacks below, so either kind of failure unlocks the page and resets
    // the stages in DemoData.
    function giveUp() {
      setBusy(false);
      onFailed();
    }
    // Locks the start-from-scratch button before the request goes out, so that it cannot be
    // pressed while the data is being made.
    setBusy(true);
    // What it says under the button meanwhile lies below the edge of a small phone.
    page.current?.scrollTo({ y: headerHeight.current - top });
    void create({
      variables: { input: {} },
      onCompleted() {
        // The store is marked before DemoData hears of the success, because that can lead straight
        // to the next screen, which should find the flag already set.
        markSampleData(workspaceId);
        onDone();
      },
      onError: giveUp,
      onFailure: giveUp,
    });
  }

  return (
    <View style={NorkStyles.flex}>
      {isHeaderUnderClock && <StatusBarOver ground="dark" />}
      <PageScrollView
        ref={page}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => followScroll(nativeEvent)}
        contentContainerStyle={{ paddingBottom: bottom + Spacing.s8 }}
      >
        <View
          onLayout={({ nativeEvent }) => {
            // Measured rather than computed, because the height depends on the inset and on how
            // the translated texts wrap.
            headerHeight.current = nativeEvent.layout.height;
          }}
          style={[styles.header, { paddingTop: top + Spacing.s10 }]}
        >
          <View style={StyleSheet.absoluteFill}>
            <WelcomeBgTop width="100%" height="100%" />
          </View>
          <Nork__UI_Confetti numberOfParticles={50} stopY={4} />
          <Animated.View style={entrance.title}>
            <BigTitle color="white" accessibilityRole="header" style={NorkStyles.textCenter}>
              {t('welcome_note_owner.welcome')}
            </BigTitle>
          </Animated.View>
          <Animated.View style={entrance.subtitle}>
            <Title3 color="white" style={NorkStyles.textCenter}>
              {t('welcome_note_owner.welcome_sub')}
            </Title3>
          </Animated.View>
        </View>
        <Animated.View style={entrance.sections}>
          <View style={styles.inset}>
            <DemoData createSampleData={createSampleData} creatingSampleData={creating} />
            <Finish />
          </View>
          <WelcomeNoteConfetti width="100%" height={64} />
          <View style={styles.inset}>
            <Nork__UI_Button.PrimaryButton
              text={t('welcome_note_owner.welcome_next')}
              textColor="indigo"
              backgroundColor="gray6"
              disabled={isBusy}
              onPress={goToNextScreen}
            />
          </View>
        </Animated.View>
      </PageScrollView>
      {showsArrow && (
        <ArrowDownButton
          onPress={() => page.current?.scrollTo({ y: offset.current + GridMetrics.currentScreenWidth })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacing.s2, paddingHorizontal: GridMetrics.marginSize, paddingBottom: 64 },
  inset: { paddingHorizontal: GridMetrics.marginSize, paddingTop: Spacing.s3 },
  finish: { gap: Spacing.s3, marginTop: Spacing.s4 },
  // Beside the badge of the button that scrolls under it.
  arrow: { position: 'absolute', right: GridMetrics.marginSize + 32 },
});
