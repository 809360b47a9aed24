/*
 * Collects reasons and a note, asks for confirmation, and sends them as a request to delete the
 * account. Submitting the form sends nothing: it stores the validated request in `pending`, which
 * opens the modal. From there the person either cancels, which hands the form back for editing, or
 * sends, which closes the modal and starts the mutation. A failed mutation also hands the form
 * back, while a success shows a message and leaves the screen.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { ReasonBox } from '#/features/getting_started/survey/ReasonBox';
import { RequestToDestroyUserNorkMutation } from '#/features/user_settings/delete_account/RequestToDestroyUserNorkMutation';
import { Form } from '#/form/engine/Form';
import { Nork__Form_TextModalInput } from '#/form/fields/Nork__Form_TextModalInput';
import { t } from '#/i18n/I18n';
import { useLeave } from '#/navigation/api/useLeave';
import { BottomBar } from '#/ui/controls/BottomBar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** The support team gets them in English, whatever language they were shown in. */
const allReasons = [
  ['Low Quality', 'low_quality'],
  ['Missing Features', 'missing_features'],
  ['Too Complex', 'too_complex'],
  ['Too Expensive', 'too_expensive'],
  ['Customer Service', 'customer_service'],
  ['Unused', 'unused'],
  ['Found an Alternative', 'found_alternative'],
  ['Other', 'other'],
] as const;

/**
 * The reasons are the English texts from the first column of allReasons, not the translation keys.
 */
type Request = { reasons: readonly string[]; note: string };

/**
 * At least one reason is required. The note has no validator, so an empty one passes.
 */
const DeleteAccountForm = Form.Make<Request>()({
  reasons: ({ reasons }) => Form.Validation.Array.nonEmpty(reasons, t('reason')),
  note: undefined,
});

/**
 * Adds a missing reason at the end or removes a present one. Starting from ['Other', 'Too
 * Complex'], toggling 'Too Complex' gives ['Other'], and then 'Unused' gives ['Other', 'Unused'].
 * The order is that of picking, not that of the list. It builds a new array each time and leaves
 * the old one unchanged.
 */
const toggleReason = ({ reasons, note }: Request, reason: string): Request => ({
  reasons: reasons.includes(reason) ? reasons.filter((other) => other !== reason) : [...reasons, reason],
  note,
});

/** Asks the support team to delete one's account. The person stays signed in. */
export function Nork__UserMenu_DeleteAccountScreen() {
  const leave = useLeave();
  const [requestToDestroyUser, sending] = RequestToDestroyUserNorkMutation.use();
  // Set exactly while the modal is open. It keeps the request together with the way back into the
  // form it came from, so cancelling and failing can both use the same callback.
  const [pending, setPending] = useState<{ request: Request; backToEditing: () => void }>();
  // The form stays in its submitting state while the modal is open, which blocks the reasons and
  // the note. Calling notifyOnFailure ends that state, so every way out that keeps the person on
  // this screen has to call it.
  const form = DeleteAccountForm.useForm({ reasons: [], note: '' }, (request, { notifyOnFailure }) =>
    setPending({ request, backToEditing: () => notifyOnFailure() }),
  );

  // Hands the form back before closing the modal. Without the first call the fields would stay
  // locked after a cancel.
  const cancel = () => {
    pending?.backToEditing();
    setPending(undefined);
  };
  // Both taps of a double tap may arrive before the next render.
  const sent = useRef<typeof pending>(undefined);
  // Sends each confirmed request once. The ref changes at once, whereas `pending` keeps its value
  // in this closure until the next render, so the state alone could not stop a second tap.
  const send = () => {
    // Compared by identity, not by content. Each submit creates a new object, so trying again with
    // the same reasons after a failure still gets through.
    if (!pending || sent.current === pending) return;
    sent.current = pending;
    const { request, backToEditing } = pending;
    // Closes the modal before the request goes out; from here on the submit button's spinner shows
    // the progress. The callbacks below use the constants taken out above, so clearing the state
    // doesn't affect them.
    setPending(undefined);
    // The reasons are copied because the form's list is readonly. Both onError and onFailure
    // unlock the form with the choices still in it, so the person can submit again.
    requestToDestroyUser({
      variables: { input: { reasons: [...request.reasons], note: request.note } },
      // Success doesn't call backToEditing: the form stays locked while the screen is being left.
      onCompleted() {
        FlashMessage.showCustomMessage({ description: t('delete_account_screen.success_message') });
        leave();
      },
      onError: backToEditing,
      onFailure: backToEditing,
    });
  };

  // Only the reasons are validated, so theirs is the one error the screen has to show, under the
  // heading.
  const error = Form.getError(form.reasonsResult);
  return (
    <View style={NorkStyles.flex}>
      <PageScrollView>
        <View style={styles.intro}>
          <Nork__UI_Text.Title2 accessibilityRole="header" style={NorkStyles.textCenter}>
            {t('delete_account_screen.heading')}
          </Nork__UI_Text.Title2>
          <Nork__UI_Text.Body style={NorkStyles.textCenter}>
            {t('delete_account_screen.subhead')}
          </Nork__UI_Text.Body>
          {error !== undefined && (
            <Nork__UI_Text.Body color="red" accessibilityLiveRegion="polite" style={NorkStyles.textCenter}>
              {error}
            </Nork__UI_Text.Body>
          )}
        </View>
        <View style={styles.reasons}>
          {allReasons.map(([reason, key]) => (
            <ReasonBox
              key={reason}
              role="checkbox"
              value={reason}
              text={t(`delete_account_screen.reasons.${key}`)}
              selected={form.input.reasons.includes(reason)}
              onPress={() => form.submitting || form.updateReasons(toggleReason, reason)}
              style={styles.reason}
            />
          ))}
        </View>
        <Nork__UI_SeparatorLine />
        <Nork__Form_TextModalInput
          placeholder={t('delete_account_screen.note')}
          value={form.input.note}
          onChangeText={form.updateNote}
          editable={!form.submitting}
        />
      </PageScrollView>
      <BottomBar>
        <Nork__UI_Button.PrimaryButton
          text={t('submit')}
          loading={sending}
          onPress={form.submit}
          containerStyle={NorkStyles.flex}
        />
      </BottomBar>
      <Nork__UI_InfoModal
        isVisible={pending !== undefined}
        title={t('confirmation')}
        body={`${t('delete_account_screen.desc1')}\n\n${t('delete_account_screen.desc2')}${t('delete_account_screen.desc3')}`}
        buttonText={t('delete_account_screen.send_request')}
        onButtonPressed={send}
        onCancelPressed={cancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { gap: Spacing.s2, paddingHorizontal: GridMetrics.marginSize, paddingTop: Spacing.s4 },
  reasons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GridMetrics.gutterSize,
    paddingHorizontal: GridMetrics.marginSize,
    paddingVertical: Spacing.s4,
  },
  reason: { minHeight: 64 },
});
