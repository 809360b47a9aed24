/*
 * Tells the user that the first shift is published and finishes the get-started step from its one
 * button. The step's id and the shift arrive as route parameters. Pressing the button sends the
 * mutation, and its completion leads to the main stack. Apart from that, unmounting the page puts
 * a sample notification made from the shift into the store, so this also happens when the user
 * goes back without pressing.
 */
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { DateFormat } from '#/core/time/DateFormat';
import { ZonedTime } from '#/core/time/ZonedTime';
import { firstNameOf, firstShiftTexts } from '#/features/getting_started/first_shift/firstShift';
import { FinishWorkspaceGetStartedStepNorkMutation } from '#/features/getting_started/GetStartedStepOperations';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import employeeTimeClocks from '#/images/employee_time_clocks.webp';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Only a null or undefined name falls back to the translated word.
 */
const nameOf = ({ assignee }: Shift) => assignee?.name ?? t('employee');

/** What the question for the notification permission shows as its example. */
function sampleNotification(shift: Shift) {
  const texts = 'request_notifications_permission_screen.content.manager.shift';
  // The start is converted to the shift's own zone first, so the day is the one at the workplace:
  // 2031-03-04T20:00Z in Pacific/Auckland reads as 5 March. Group and job site are joined as "Bar
  // @ Mill"; with one missing, the other stands without the separator.
  return {
    title: t(`${texts}.title`),
    body: t(`${texts}.body`, {
      employeeName: nameOf(shift),
      time: DateFormat.format(ZonedTime.utcToZonedTime(shift.startTime, shift.timezone), 'iii, dd MMM'),
      extra: [shift.group?.name, shift.jobSite?.name].filter(Boolean).join(' @ '),
    }),
  };
}

export function Nork__GetStartedSteps_BuildYourFirstScheduleSuccessScreen() {
  const { getStartedStepId, shift } = useRouteParams<'BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN'>();
  const [finishStep, finishing] = FinishWorkspaceGetStartedStepNorkMutation.use();
  const dispatch = AppStore.useDispatch();
  // Keeps the shift of the first render, so that the effect below needs no dependency on it and
  // doesn't dispatch each time the parameter is a new object.
  const received = useRef(shift);
  // Nothing happens on mount: the effect only returns its cleanup, which dispatches.
  useEffect(
    () => () => void dispatch(AppAction.NotificationPermission.SetData(sampleNotification(received.current))),
    [dispatch],
  );

  const finish = () =>
    finishStep({
      variables: { input: { getStartedStepId } },
      // Runs only on success. After a failure the page stays, and the button can be pressed again.
      onCompleted() {
        navigate(Routes.mainStack);
        Analytics.logEvent(AnalyticEvents.finishGetStartedStep_PublishShift);
      },
    });

  return (
    <SafeAreaView edges={['top']} style={NorkStyles.flex}>
      <StepPage
        title={t(`${firstShiftTexts}.published_success`)}
        button={{ text: t('done'), onPress: finish, loading: finishing }}
      >
        <Image
          source={employeeTimeClocks}
          contentFit="contain"
          accessibilityLabel=""
          style={styles.picture}
        />
        <Nork__UI_Text.Body style={styles.text}>
          {t(`${firstShiftTexts}.published_success_subtitle`, { assigneeName: firstNameOf(nameOf(shift)) })}
        </Nork__UI_Text.Body>
      </StepPage>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, minHeight: 200, marginHorizontal: 56 },
  text: { textAlign: 'center', marginHorizontal: GridMetrics.marginSize, marginVertical: Spacing.s4 },
});
