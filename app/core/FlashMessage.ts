import { FlashMessageHosts, type FlashMessageRequest } from '#/core/FlashMessageHosts';
import type { MutationError } from '#/graphql/fragments/common.generated';
import { t } from '#/i18n/I18n';

type SuccessVerb =
  | 'confirmed'
  | 'published'
  | 'copied'
  | 'withdrawn'
  | 'unlocked'
  | 'claimed'
  | 'archived'
  | 'unarchived'
  | 'saved'
  | 'exported'
  | 'created'
  | 'deleted'
  | 'approved'
  | 'finished'
  | 'added'
  | 'updated'
  | 'canceled'
  | 'submitted'
  | 'rejected'
  | 'invited';

/** What the server said, or our own words for the kind of error. */
function getErrorText(
  error: Pick<MutationError, 'type' | 'fullMessage'> | undefined,
  otherwise = t('something_went_wrong'),
): string {
  if (error?.fullMessage) return error.fullMessage;
  switch (error?.type) {
    case 'already_joined':
    case 'invalid_action':
    case 'invalid_code':
    case 'record_not_found':
      return t(`flash_message.error.description.${error.type}`);
    case 'not_authorized':
    case 'unauthorized':
      return t('flash_message.error.description.unauthorized');
    default:
      return otherwise;
  }
}

/** Never goes by a timer. What ends it, `NorkFlashMessage` knows. */
function showErrorMessage(description: string): FlashMessageRequest {
  const request: FlashMessageRequest = {
    message: t('flash_message.error.message'),
    description,
    type: 'danger',
    autoHide: false,
  };
  FlashMessageHosts.show(request);
  return request;
}

const showErrors = (errors: readonly Pick<MutationError, 'type' | 'fullMessage'>[]) =>
  showErrorMessage(getErrorText(errors[0]));

const showDefaultError = () => showErrorMessage(t('something_went_wrong'));

/** `showSuccessMessage('approved', 3, t('timesheet'))` */
function showSuccessMessage(verb: SuccessVerb = 'created', count = 1, model = '') {
  FlashMessageHosts.show({
    message: t('flash_message.success.message'),
    description: t(`flash_message.success.description.${verb}`, { model, count }),
    type: 'success',
    autoHide: true,
  });
}

function showCustomMessage(request: Partial<FlashMessageRequest> & { description: string }) {
  FlashMessageHosts.show({
    type: 'success',
    message: t('flash_message.success.message'),
    autoHide: true,
    ...request,
  });
}

/**
 * For the start of an attempt that consists of several requests: the error of an earlier one would go on standing over
 * this one's success. Forms and single mutations do it by themselves.
 */
const clearErrors = () => FlashMessageHosts.clear(({ type }) => type === 'danger');

/** The banners at the top of the screen. They can be raised from anywhere. */
export const FlashMessage = {
  getErrorText,
  showErrors,
  showSuccessMessage,
  showErrorMessage,
  showDefaultError,
  showCustomMessage,
  clearErrors,
};
