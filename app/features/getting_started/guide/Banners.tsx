/*
 * Shows two coloured banners that can be closed, one offering a demo and one pointing to the web
 * application. Both share one frame and one test of age: the demo banner applies it to the
 * workspace, the other to the user's account. Each decides once, on mounting, whether it is
 * visible, and keeps that in local state, so a closed banner can return when it is mounted anew.
 */
import { subMonths } from 'date-fns';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { WebDashboard } from '#/core/WebDashboard';
import { introVideo } from '#/features/getting_started/introVideo';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { DemoBooking } from '#/session/DemoBooking';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { SubHead, Footnote } = Nork__UI_Text;

/**
 * A calendar month, not 30 days: on 31 March 2026 the limit is 28 February at the same time of
 * day, since date-fns falls back to the last day of a shorter month.
 */
const isNew = (createdAt: Date) => createdAt > subMonths(new Date(), 1);

type BannerProps = { color: 'indigo' | 'purple'; onClose: () => void; children: ReactNode };

function Banner({ color, onClose, children }: BannerProps) {
  const palette = Theme.useColors();
  // The close button follows the children in a row, so a child has to flex to push it to the edge.
  return (
    <View style={[styles.banner, { backgroundColor: palette[color] }]}>
      {children}
      <Nork__UI_Button.CloseIconButton backgroundColor={palette.systemFill} onPress={onClose} />
    </View>
  );
}

function bookDemo() {
  Analytics.logEvent(AnalyticEvents.viewCalendlyBookingScreen);
  navigate('GET_STARTED_STEPS_STACK', { screen: 'BOOK_DEMO_SCREEN' });
}

/** In a workspace's first month, unless it has had a demo. Closing it is not saved. */
export function BookADemo() {
  const { createdAt, settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const bookingUrl = DemoBooking.useCalendlyUrl();
  const { white } = Theme.useColors();
  // The function runs only on the first render. A demo recorded later, or the month running out,
  // doesn't take the banner away while it is mounted.
  const [isVisible, setVisible] = useState(() => !settings.hadDemo && isNew(createdAt));
  // Unlike the visibility, the URL is checked on every render, so the banner can still appear when
  // the URL comes later. The hooks stay above this return because their order must not change
  // between renders.
  if (!isVisible || !bookingUrl) return null;
  return (
    <Banner color="indigo" onClose={() => setVisible(false)}>
      <SubHead color="white" style={NorkStyles.flex}>
        {t('book_a_demo.description')}
      </SubHead>
      <Nork__UI_Button
        style={[styles.book, { backgroundColor: white }]}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={bookDemo}
      >
        <Footnote color="indigo" style={[NorkStyles.textBold, NorkStyles.textCenter]}>
          {t('book_a_demo.button')}
        </Footnote>
      </Nork__UI_Button>
    </Banner>
  );
}

/** In an account's first month. Those who manage something get the intro video when they close it. */
export function TryWebAppBanner() {
  // The roles matter only on closing, but hooks can't be called in a handler or after the early
  // return.
  const { createdAt } = CurrentUserHooks.useCurrentUser();
  const isOwner = CurrentUserHooks.useIsOwner();
  const isScheduleManager = CurrentUserHooks.useIsScheduleManager();
  const isPayrollAdmin = CurrentUserHooks.useIsPayrollAdmin();
  const [isVisible, setVisible] = useState(() => isNew(createdAt));
  if (!isVisible) return null;

  const text = t('home_screen.get_started_steps.instruction.try_web_app', { webAppUrl: WebDashboard.host });
  // Somebody with none of the three roles just closes the banner.
  const close = () => {
    if (isOwner || isScheduleManager || isPayrollAdmin) introVideo.open();
    setVisible(false);
  };
  return (
    <Banner color="purple" onClose={close}>
      <Footnote color="white" style={NorkStyles.flex}>
        {/* On a narrow phone the text's own line break would leave one word alone. */}
        {text.replace('\n', ' ')}
      </Footnote>
    </Banner>
  );
}

/**
 * The button's minimum height of 32 and the 6 of hitSlop above and below make at least 44 to
 * touch.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s2,
    paddingHorizontal: GridMetrics.marginSize,
    paddingVertical: Spacing.s3,
  },
  book: { minHeight: 32, borderRadius: 16, paddingHorizontal: Spacing.s3, paddingVertical: Spacing.s1 },
});
