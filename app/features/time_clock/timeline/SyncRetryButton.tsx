/*
 * Offers a retry for punches and photos that have sat in the offline queue for more than ten
 * seconds. The hook watches the queue for one time card and tells its caller when that limit is
 * passed; the caller then shows the button with the records to send. A press sends punches and
 * photos side by side, and each confirmed one is removed from the queue. The limit is judged by
 * the creation time of the queued operations, while what is sent comes from the props.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { type QueuedOperation, selectQueue } from '#/core/store/ApolloQueueSlice';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { TimeCardPunch, TimeCardPunchAttachment } from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';
import { TimeCardSyncHooks } from '#/graphql/offline/TimeCardSyncHooks';
import type { TimeCardPunchInput } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { serialize } = GraphQLScalars.ISO8601DateTime;

/**
 * One old operation is enough. The limit itself is not over it: 10,000 ms gives false, 10,001 ms
 * gives true. An empty list gives false.
 */
const hasOpCreatedMoreThan10SecsAgo = (operations: readonly QueuedOperation[]) =>
  operations.some(({ createdAt }) => Date.now() - Date.parse(createdAt) > 10_000);

const operationsOf = (timeCard: { id: string } | null, queue: readonly QueuedOperation[]) =>
  queue.filter((operation) => QueuedMutations.getTimeCardId(operation) === timeCard?.id);

/** Whether the button is needed right now. */
const isNeeded = (timeCard: { id: string } | null) =>
  hasOpCreatedMoreThan10SecsAgo(operationsOf(timeCard, selectQueue(AppStoreSetup.getAppState())));

/** Whether a punch or a photo of this time card has waited for too long. */
function useHasPendingSyncRetryOperations(timeCard: { id: string }): boolean {
  // Subscribes to the queue, so a new or removed operation renders the caller again.
  const operations = operationsOf(timeCard, AppStore.useSelector(selectQueue));
  const isOverdue = hasOpCreatedMoreThan10SecsAgo(operations);
  // The count itself is not read; raising it only forces a render in which isOverdue is worked out
  // afresh.
  const [, setChecks] = useState(0);
  // Time passing changes nothing in the store, so without this timer a waiting operation would not
  // be noticed as overdue. There is no dependency list because operations is a new array on each
  // render; the effect is simply set up again with the current one.
  useEffect(() => {
    // Nothing is left to wait for once the limit is passed or the queue holds nothing for this
    // card.
    if (isOverdue || operations.length === 0) return undefined;
    const timer = setInterval(() => {
      if (hasOpCreatedMoreThan10SecsAgo(operations)) setChecks((count) => count + 1);
    }, 1000);
    // Clears the old timer before the next one starts and on unmount, so at most one runs.
    return () => clearInterval(timer);
  });
  return isOverdue;
}

/**
 * Turns a punch from the cache back into the input of the mutation. Null becomes undefined for the
 * optional fields, and a type other than FINISH or CLOCK_OUT is sent as CLOCK_IN.
 */
function toInput({ timeCardId, atTime, punchType, note, attachment }: TimeCardPunch): TimeCardPunchInput {
  return {
    timeCardId,
    atTime: serialize(atTime),
    punchType: punchType === 'FINISH' || punchType === 'CLOCK_OUT' ? punchType : 'CLOCK_IN',
    note: note ?? undefined,
    attachment: {
      geoLong: attachment?.geoLong ?? undefined,
      geoLat: attachment?.geoLat ?? undefined,
      wifiSsid: attachment?.wifiSsid ?? undefined,
      wifiBssid: attachment?.wifiBssid ?? undefined,
      // A waiting photo hides the token that its punch was queued with.
      photoToken: attachment?.photoToken ?? (attachment?.photo ? serialize(atTime) : undefined),
    },
  };
}

type Props = {
  syncFailedPunches: readonly TimeCardPunch[];
  syncFailedPunchAttachments: readonly TimeCardPunchAttachment[];
};

/** Sends now, past the queue, and takes out of the queue what has arrived. The server takes each punch once. */
function RetryButton({ syncFailedPunches, syncFailedPunchAttachments }: Props) {
  const { indigo, white } = Theme.useColors();
  const dispatch = AppStore.useDispatch();
  const [syncPunches] = TimeCardSyncHooks.useSyncTimeCardPunches(true);
  const [syncPhoto] = TimeCardSyncHooks.useSyncTimeCardPunchAttachment();
  const [isSending, setSending] = useState(false);
  // The body has to be built from the same time card id and time as when the operation was queued,
  // or it will not match.
  const dequeue = (idBody: string) => dispatch(AppAction.ApolloQueue.RemoveOperation(idBody));

  async function retry() {
    setSending(true);
    const punches = syncPunches({
      variables: { input: { punches: syncFailedPunches.map(toInput) } },
      onCompleted(synced) {
        if (!synced) return;
        // Goes by the server's answer and not by what was sent, so a punch missing from the answer
        // stays in the queue.
        for (const { timeCardId, atTime } of synced) {
          dequeue(TimeCardSyncHooks.buildSyncTimeCardPunchesMutationOperationIdBody(timeCardId, atTime));
        }
        FlashMessage.showCustomMessage({ description: t('shift_details_screen.sync_success') });
      },
    });
    // An attachment without a photo gives an empty value instead of a promise, which Promise.all
    // takes as already done.
    const photos = syncFailedPunchAttachments.map(
      ({ timeCardId, atTime, photo }) =>
        photo &&
        syncPhoto({
          variables: { input: { timeCardId, atTime: serialize(atTime), photoKey: photo } },
          onCompleted(synced) {
            if (!synced) return;
            dequeue(
              TimeCardSyncHooks.buildSyncTimeCardPunchAttachmentOperationIdBody(
                synced.timeCardId,
                synced.atTime,
              ),
            );
          },
        }),
    );
    // The button stays in its loading state until the punches and all the photos have been
    // answered.
    await Promise.all([punches, ...photos]);
    setSending(false);
  }

  return (
    <Nork__UI_Button.RectButton
      onPress={() => void retry()}
      loading={isSending}
      loadingColor={white}
      containerStyle={styles.pill}
      style={[styles.button, { backgroundColor: indigo }]}
    >
      <Nork__UI_Icon.Refresh width={16} height={16} fill="white" stroke="none" />
      <Nork__UI_Text.Headline color="white" style={styles.text}>
        {t('retry')}
      </Nork__UI_Text.Headline>
    </Nork__UI_Button.RectButton>
  );
}

const styles = StyleSheet.create({
  pill: { borderRadius: 20 },
  button: { flexDirection: 'row', height: 40, paddingHorizontal: Spacing.s3 },
  text: { marginLeft: Spacing.s1 },
});

/**
 * isNeeded reads the store once and can be called outside of rendering; the hook is for components
 * that have to follow changes.
 */
export const SyncRetryButton = Object.assign(RetryButton, {
  isNeeded,
  useHasPendingSyncRetryOperations,
  queueSelector: selectQueue,
  hasOpCreatedMoreThan10SecsAgo,
});
