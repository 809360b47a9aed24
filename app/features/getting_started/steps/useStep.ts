import { Analytics } from '#/core/Analytics';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FinishWorkspaceGetStartedStepNorkMutation } from '#/features/getting_started/GetStartedStepOperations';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';

type Warning = { message: string; onConfirm: () => void; cancelText?: string; onCancel?: () => void };

/**
 * The ways on from a step's screen. They navigate only while that screen is in front: an answer that comes after the
 * owner has left must not pull them out of another.
 */
export function useStep() {
  const whileInFront = useWhileInFront();
  const { getStartedStepId } = useRouteParams<'ADD_POSITIONS_SCREEN'>();
  const confirm = DeviceHooks.useConfirmation();
  const [finishStep, finishing] = FinishWorkspaceGetStartedStepNorkMutation.use();
  return {
    finishing,
    open(name: 'ADD_ADDRESS_SCREEN' | 'ADD_WORK_TIME_SCREEN' | 'SHARE_MEMBERS_JOIN_CODE_SCREEN') {
      whileInFront(() => navigate(name, { getStartedStepId }));
    },
    warn: (warning: Warning) =>
      confirm({ title: `⚠️ ${t('warning')}`, confirmText: t('continue'), ...warning }),
    /** Returns to the checklist at once, which ticks the step off when the server has answered. */
    finish(event: Parameters<typeof Analytics.logEvent>[0]) {
      whileInFront(() => navigate('MAIN_STACK'));
      void finishStep({
        variables: { input: { getStartedStepId } },
        onCompleted: () => Analytics.logEvent(event),
      });
    },
  };
}
