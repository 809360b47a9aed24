/*
 * Holds the two survey pages in a pager and stores when the survey is next due. FirstItem reports
 * its rating through setRate and then calls goNext, which turns to SecondItem. The rating is kept
 * here, above both pages, because the second needs what the first one set.
 */
import { addDays, differenceInDays } from 'date-fns';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { FirstItem } from '#/features/getting_started/survey/FirstItem';
import type { Rate } from '#/features/getting_started/survey/OnboardingSurveyFirstStepForm';
import { SecondItem } from '#/features/getting_started/survey/SecondItem';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Pager } from '#/ui/controls/Pager';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** Newcomers are asked more often. */
function nextSurveyDate(createdAt: Date, now: Date): Date {
  // Only full days count: 6 days and 23 hours make 6, so the survey returns in 2 days. Ages 7 to
  // 29 give 12 days, and 30 or more give 24.
  const age = differenceInDays(now, createdAt);
  if (age < 7) return addDays(now, 2);
  return addDays(now, age < 30 ? 12 : 24);
}

/** Each of the two pages sends its own answers. Opening it is enough to put the next survey off. */
export function Nork__OnboardingSurveyScreen() {
  const dispatch = AppStore.useDispatch();
  // Keeps the value of the first render. A reloaded user could bring a new Date object for the
  // same moment, which would run the effect again and log a second opening.
  const [createdAt] = useState(CurrentUserHooks.useCurrentUser().createdAt);
  useEffect(() => {
    dispatch(AppAction.Session.SetNextSurveyDate(nextSurveyDate(createdAt, new Date()).toISOString()));
    Analytics.logEvent(AnalyticEvents.openSurveyScreen);
  }, [createdAt, dispatch]);

  const [page, setPage] = useState(0);
  // Undefined until the first page is submitted, so SecondItem's prop has to allow for that.
  const [rate, setRate] = useState<Rate>();
  return (
    <View style={[NorkStyles.flex, { paddingTop: useSafeAreaInsets().top }]}>
      <Nork__UI_Text.Title2 accessibilityRole="header" color="indigo" style={styles.title}>
        {t('feedback')}
      </Nork__UI_Text.Title2>
      <Pager
        keys={['rate', 'reason']}
        index={page}
        onIndexChange={setPage}
        enabled={false}
        isLazy
        renderPage={(index) =>
          index === 0 ? <FirstItem goNext={() => setPage(1)} setRate={setRate} /> : <SecondItem rate={rate} />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: Spacing.s4, marginBottom: Spacing.s1, ...NorkStyles.textCenter },
});
