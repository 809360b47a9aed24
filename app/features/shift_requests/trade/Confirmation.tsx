/*
 * Shows what is about to be sent and sends it, for offers and swaps alike. `kind` picks the texts,
 * while the calling screen supplies the mutation through `send` and the list of receivers or
 * target shifts as children. A press takes the tap guard, starts `send`, and the outcome either
 * leaves for the main stack or gives the guard back.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { useTapGuard } from '#/core/useTapGuard';
import { type TradeKind, TradeOverview } from '#/features/shift_requests/TradeOverview';
import { TradeStep } from '#/features/shift_requests/trade/TradeStep';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PageScrollView } from '#/ui/lists/PageScrollView';

type Props = {
  kind: TradeKind;
  shift: FullShift;
  /** How many requests go out. */
  count: number;
  sending: boolean;
  send: (outcomes: Record<'onCompleted' | 'onError' | 'onFailure', () => void>) => void;
  children: ReactNode;
};

/** The last step of an offer and of a swap. */
export function Confirmation({ kind, shift, count, sending, send, children }: Props) {
  const navigation = useNavigation();
  const guard = useTapGuard();

  function submit() {
    // `sending` reaches the button only with a later render, so a quick second tap could otherwise
    // send the requests twice. The guard is given back on both kinds of failure, which makes
    // another try possible, but not on success.
    if (!guard.take()) return;
    send({
      onCompleted() {
        FlashMessage.showCustomMessage({ description: t(`${kind}_shift_screen.success_message`, { count }) });
        // Also from an earlier step, to which the person may have gone back before a slow answer came.
        if (navigation.getParent()?.isFocused()) navigate('MAIN_STACK');
      },
      onError: guard.release,
      onFailure: guard.release,
    });
  }

  return (
    <TradeStep
      text={t(`${kind}_shift_screen.send`, { count })}
      disabled={count === 0}
      loading={sending}
      onPress={submit}
    >
      <PageScrollView tabIndex={0}>
        <TradeOverview
          kind={kind}
          headline={t(`${kind}_shift_screen.headline`)}
          note={<TradeStep.Note text={t(`${kind}_shift_screen.note`)} />}
          shift={shift}
        />
        {children}
      </PageScrollView>
    </TradeStep>
  );
}
