/*
 * Shows a web page under a header with a close button, and over a bar with back, forward and
 * refresh. The page reports its loading and its history, which this screen keeps as state for the
 * spinner and the arrows' colours; the buttons command the page through its handle. When the route
 * names a step of the product guide, leaving the screen by whatever way finishes that step.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { useFinishProductGuide } from '#/features/getting_started/useFinishProductGuide';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { WebPage, type WebPageHandle } from '#/platform/WebPage';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { useFootHeight } from '#/ui/keyboard/useFootHeight';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { RoundButton, DoneButton } = Nork__UI_Button;

/** Whoever has had the product guide open has taken that step of the checklist. */
function useFinishStepOnClosing(getStartedStepId: string | undefined) {
  const finish = useFinishProductGuide();
  useEffect(() => {
    // Ordinary pages carry no step, and closing them finishes nothing.
    if (!getStartedStepId) return;
    // Read on opening and not on closing: the workspace may have changed by then, and the step
    // belongs to the one in which the guide was opened.
    const workspaceId = AppStoreSetup.getAppState().session.workspace?.id;
    // Runs as the effect's cleanup, so it covers the close button and every other unmounting. It
    // would also run if finish changed between renders, so that function has to stay the same or
    // the step would be finished while the guide is still open.
    return () => finish(getStartedStepId, workspaceId);
  }, [getStartedStepId, finish]);
}

/** A page of the web, with the little of a browser that one needs to read it. */
export function Nork__WebViewScreen() {
  const { title = '', uri = '', viewProductGuideStepId } = useRouteParams<'WEB_VIEW_SCREEN'>();
  const paddingBottom = useFootHeight();
  const page = useRef<WebPageHandle>(null);
  // Without an address the spinner doesn't start, as there is no page whose loading would end it.
  const [isLoading, setLoading] = useState(uri !== '');
  // Colours the arrows only: a gray one can still be pressed, and the call goes to the page all
  // the same.
  const [{ canGoBack, canGoForward }, setHistory] = useState({ canGoBack: false, canGoForward: false });
  const navigation = useNavigation();
  // The left side is emptied, so the header offers a single way out, on the right.
  useHeader({
    title,
    left: null,
    right: <DoneButton buttonText={t('close')} onPress={() => navigation.goBack()} />,
  });
  useFinishStepOnClosing(viewProductGuideStepId);

  return (
    <View style={[NorkStyles.flex, { paddingBottom }]}>
      <View style={NorkStyles.flex}>
        <WebPage ref={page} uri={uri} onLoadingChange={setLoading} onHistoryChange={setHistory} />
        {isLoading && (
          <View style={styles.loader}>
            <Nork__UI_LoadingSpinner />
          </View>
        )}
      </View>
      <GridLayout.Row style={styles.bar}>
        <View style={styles.steps}>
          <RoundButton size={24} accessibilityLabel={t('back')} onPress={() => page.current?.goBack()}>
            <Nork__UI_Icon.LeftChevron
              width={9}
              height={16}
              fill="none"
              stroke={canGoBack ? 'indigo' : 'gray'}
            />
          </RoundButton>
          <RoundButton size={24} accessibilityLabel={t('next')} onPress={() => page.current?.goForward()}>
            <Nork__UI_Icon.RightChevron
              width={9}
              height={16}
              fill="none"
              stroke={canGoForward ? 'indigo' : 'gray'}
            />
          </RoundButton>
        </View>
        <RoundButton
          size={24}
          accessibilityLabel={t('accessibility.refresh')}
          onPress={() => page.current?.reload()}
        >
          <Nork__UI_Icon.Refresh width={20} height={20} fill="none" stroke="indigo" />
        </RoundButton>
      </GridLayout.Row>
    </View>
  );
}

/**
 * The loader lies over the page and lets touches through, so a page that is still loading can
 * already be scrolled or tapped. Its height is 70% of the screen's, with the spinner in the middle
 * of that.
 */
const styles = StyleSheet.create({
  loader: {
    position: 'absolute',
    width: '100%',
    height: GridMetrics.currentScreenHeight * 0.7,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  bar: { justifyContent: 'space-between', paddingVertical: Spacing.s3 },
  steps: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: GridMetrics.currentScreenWidth * 0.3,
  },
});
