/*
 * Shows one notification as a bubble with its text, its attachment and the buttons in it. An
 * action goes up to the caller, and what the server answers is kept here and shown in place of a
 * missing text. Once read, the bubble is dimmed.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import type { PerformAction, PerformMessageAction } from '#/features/messaging/ChatHooks';
import { Nork__NotificationAttachment } from '#/features/messaging/conversation/blocks/Nork__NotificationAttachment';
import { InboxMessageOperations } from '#/features/messaging/notifications/InboxMessageOperations';
import { useCardStyle } from '#/features/messaging/useCardStyle';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Footnote, SubHead } = Nork__UI_Text;

function Bubble({ message, onPerformAction }: { message: ChatMessage; onPerformAction: PerformAction }) {
  // The time is drawn in the attachment's corner, so a notification without blocks shows none. One
  // that is already read sends no further request, and a failed marking stays silent.
  const { id: messageId, message: text, blocks, read, createdAt } = message;
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const [markAsRead] = InboxMessageOperations.ReadInboxMessageNorkMutation.use();
  return (
    <View style={[useCardStyle(), styles.bubble, read && styles.read]}>
      {text !== null && <SubHead>{text}</SubHead>}
      {blocks != null && (
        <Nork__NotificationAttachment
          blocks={blocks}
          corner={<Footnote color="secondaryLabel">{formatTime(createdAt)}</Footnote>}
          onPerformAction={onPerformAction}
          markMessageAsRead={() =>
            !read && markAsRead({ variables: { input: { messageId } }, showErrors: false })
          }
        />
      )}
    </View>
  );
}

type Props = { message: ChatMessage; onPerformMessageAction: PerformMessageAction };

function NotificationItem({ message, onPerformMessageAction }: Props) {
  // What the server has answered to a button, for a notification without a text of its own.
  const [answer, setAnswer] = useState<string | null>(null);
  // Wraps only the completion. The attachment's own handler runs first, then the answer is kept;
  // an empty result leaves the earlier answer in place.
  const perform: PerformAction = (action, onCompleted, onError, onFailure) => {
    Analytics.logEvent(AnalyticEvents.pressOnMessageAttachment);
    const complete: typeof onCompleted = (result) => {
      onCompleted(result);
      if (result) setAnswer(result.message);
    };
    onPerformMessageAction(message.id)(action, complete, onError, onFailure);
  };
  // The notification's own text wins, even an empty one. With neither text nor answer the bubble
  // has no text line.
  return <Bubble message={{ ...message, message: message.message ?? answer }} onPerformAction={perform} />;
}

/**
 * Dates are compared as numbers, since two objects for the same moment are never equal. The
 * callback is not compared: a new one alone draws nothing, and the row goes on using the one from
 * its last render. An answer still shows, because it is the row's own state.
 */
export const Nork__NotificationItem = memo(
  NotificationItem,
  ({ message: before }, { message: now }) =>
    before.id === now.id && +before.updatedAt === +now.updatedAt && before.read === now.read,
);

const styles = StyleSheet.create({
  bubble: { borderRadius: 8, overflow: 'hidden', padding: Spacing.s3, gap: Spacing.s1 },
  read: { opacity: 0.5 },
});
