/*
 * Sends the FINISH punch for the card in the route and deals with its outcome. The card's shiftId
 * chooses between two views, which get the same props and call back with the note. A refusal is
 * explained on the screen; a success brings either a survey or a banner.
 */
import { useIsFocused } from '@react-navigation/native';
import { FlashMessage } from '#/core/FlashMessage';
import { Nork__FinishTimeCardScreen_ShiftDetails } from '#/features/time_clock/finish/Nork__FinishTimeCardScreen_ShiftDetails';
import { Nork__FinishTimeCardScreen_TimeCardDetails } from '#/features/time_clock/finish/Nork__FinishTimeCardScreen_TimeCardDetails';
import { useSendPunch } from '#/features/time_clock/useSendPunch';
import { useTimeCard } from '#/features/time_clock/useTimeCard';
import type { MutationError } from '#/graphql/fragments/common.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useLeave } from '#/navigation/api/useLeave';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { useSurveyOffer } from '#/session/useSurveyOffer';
import { QueryView } from '#/ui/status/QueryView';

function showRefusal(errors: MutationError[]) {
  // Only a lone invalid_transition gets the fixed text. With a second error beside it the whole
  // list is shown, so none is hidden.
  const isOutOfOrder = errors.length === 1 && errors[0]?.type === 'invalid_transition';
  if (isOutOfOrder) FlashMessage.showErrorMessage(t('finish_shift_screen.error_message'));
  else FlashMessage.showErrors(errors);
}

/** The last step of a time card: its summary, and the punch that finishes it. */
export function Nork__FinishTimeCardScreen() {
  const { id } = useRouteParams<'FINISH_TIME_CARD_SCREEN'>();
  const offerSurvey = useSurveyOffer({ orReview: true });
  const isFocused = useIsFocused();
  const leave = useLeave(navigate.popToTop);
  const { send, sending, isOverdue, goOn } = useSendPunch(() =>
    leave(isFocused ? navigate.popToTop : undefined),
  );

  // The time is taken at the press, so a punch that has to wait still carries the moment of
  // finishing. A note of blanks is sent as undefined. showErrors is off because showRefusal does
  // the showing; otherwise an error could appear twice.
  function finishTimeCard(note: string) {
    const atTime = GraphQLScalars.ISO8601DateTime.serialize(new Date());
    void send({
      punch: { timeCardId: id, atTime, punchType: 'FINISH', note: note.trim() || undefined },
      showErrors: false,
      onError: showRefusal,
      // offerSurvey is asked only when the finish is awaited, and the banner steps in when it
      // answers false.
      onCompleted(isAwaited) {
        // A finish that waited for a connection arrives in the middle of something else: no time for a survey.
        if (!isAwaited || !offerSurvey()) FlashMessage.showSuccessMessage('finished', 1, t('shift'));
      },
    });
  }

  // The mere presence of onContinue swaps the button for a notice in the summary, so it must stay
  // undefined until the punch is overdue.
  const props = { finishTimeCard, finishing: sending, onContinue: isOverdue ? goOn : undefined };
  return (
    <QueryView query={useTimeCard(id)}>
      {(timeCard) =>
        timeCard.shiftId ? (
          <Nork__FinishTimeCardScreen_ShiftDetails
            {...props}
            timeCard={timeCard}
            shiftId={timeCard.shiftId}
          />
        ) : (
          <Nork__FinishTimeCardScreen_TimeCardDetails {...props} timeCard={timeCard} />
        )
      }
    </QueryView>
  );
}
