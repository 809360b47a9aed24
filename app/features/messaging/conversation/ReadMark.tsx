/*
 * Draws the small round mark that tells how far an own message has got. `ReadMark` looks up who
 * has read the message and turns the number of readers into a look: an outlined empty circle while
 * sending, one check without readers, the picture of a single reader, two checks for several.
 * `Checks` draws the check marks and needs nothing from the message.
 */
import { StyleSheet, View } from 'react-native';
import { ChatOperations } from '#/features/messaging/ChatOperations';
import { isPending } from '#/features/messaging/conversation/conversationRows';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

/**
 * Without `overlap` there is one mark. Any number, even 0, adds a second one moved that far to the
 * left over the first.
 */
type ChecksProps = { size: number; color: ThemeColor; overlap?: number };

/** One check mark, or two when they overlap. */
export function Checks({ size, color, overlap }: ChecksProps) {
  const check = <Nork__UI_Icon.Checkmark width={size} height={size} fill={color} stroke="none" />;
  return (
    <View style={NorkStyles.row}>
      {check}
      {overlap !== undefined && <View style={{ marginLeft: -overlap }}>{check}</View>}
    </View>
  );
}

/** On the newest own message: being sent, sent, read by one person, or read by several. */
export function ReadMark({ message }: { message: ChatMessage }) {
  const { secondaryLabel } = Theme.useColors();
  // A pending message still has its optimistic id, so its readers are not asked for.
  const skip = isPending(message);
  const { item: readers = [] } = ChatOperations.MessageReadReceiptsNorkQuery.use(
    { id: message.id },
    { skip },
  );
  // Set for exactly one reader. The label, the picture and the checks below all depend on it being
  // undefined for none and for several.
  const only = readers.length === 1 ? readers[0] : undefined;
  // One reader is named and three readers give "3". Until the query has answered, the list is
  // empty and the message counts as sent.
  const sent =
    readers.length > 0 ? `${t('seen_by')} ${only?.name ?? readers.length}` : t('accessibility.message_sent');
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={skip ? t('accessibility.message_sending') : sent}
      style={[
        styles.mark,
        skip ? { borderWidth: 1, borderColor: secondaryLabel } : { backgroundColor: secondaryLabel },
      ]}
    >
      {only && <Nork__UI_AvatarCircle imageUrl={only.avatarUrl} name={only.name} size={12} />}
      {!skip && !only && <Checks size={6} color="white" overlap={readers.length > 1 ? 4 : undefined} />}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    ...NorkStyles.center,
    width: 12,
    height: 12,
    borderRadius: 6,
    alignSelf: 'flex-end',
    margin: Spacing.s1,
  },
});
