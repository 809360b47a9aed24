import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { ScrollView } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { ShiftRequestLists } from '#/features/shift_requests/ShiftRequestLists';
import { type TradeKind, TradeOverview } from '#/features/shift_requests/TradeOverview';
import { TradeStep } from '#/features/shift_requests/trade/TradeStep';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';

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
  const reloadLists = ShiftRequestLists.useReload();
  // Stays set after a success: the button can still be tapped while the screen slides away.
  const isSent = useRef(false);

  function submit() {
    if (isSent.current) return;
    isSent.current = true;
    const release = () => {
      isSent.current = false;
    };
    send({
      onCompleted() {
        FlashMessage.showCustomMessage({ description: t(`${kind}_shift_screen.success_message`, { count }) });
        reloadLists();
        // Also from an earlier step, to which the person may have gone back before a slow answer came.
        if (navigation.getParent()?.isFocused()) navigate('MAIN_STACK');
      },
      onError: release,
      onFailure: release,
    });
  }

  return (
    <TradeStep
      text={t(`${kind}_shift_screen.send`, { count })}
      disabled={count === 0}
      loading={sending}
      onPress={submit}
    >
      <ScrollView tabIndex={0}>
        <TradeOverview
          kind={kind}
          headline={t(`${kind}_shift_screen.headline`)}
          note={<TradeStep.Note text={t(`${kind}_shift_screen.note`)} />}
          shift={shift}
        />
        {children}
      </ScrollView>
    </TradeStep>
  );
}
