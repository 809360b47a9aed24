/*
 * Shows a channel's members and lets a permitted user change them through a picker. Because the
 * update replaces the whole list, a selection is treated as a difference: it is merged into a
 * freshly fetched list before it is sent. Two refs carry state between opening and saving: the
 * list the picker was opened against, and the last edit not yet completed. The outcome message
 * compares the ids sent with the members that came back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { ChannelDetailQuery } from '#/features/messaging/channels/ChannelOperations.generated';
import { Edits } from '#/form/engine/Edits';
import { usePicker } from '#/form/pickers/usePicker';
import type { ChatChannelDetail } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { useServerCheck } from '#/graphql/useServerCheck';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_UsersGroup } from '#/ui/images/Nork__UI_UsersGroup';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const usersOf = ({ members }: ChatChannelDetail) => (members ?? []).map(({ user }) => user);

/** Only who leads a channel takes people out, and nobody out of the workspace's own two: the server keeps them. */
function tellOutcome(channel: ChatChannelDetail | undefined, userIds: string[]) {
  if (!channel) return FlashMessage.showDefaultError();
  // Members in the answer that weren't in the request are those the server refused to remove.
  // Sending A and C and getting back A, B and C leaves B to be named in the warning.
  const kept = usersOf(channel).filter(({ id }) => !userIds.includes(id));
  if (kept.length === 0) return FlashMessage.showSuccessMessage('updated', 1, t('channel'));
  const names = kept.map(({ name }) => name).join(', ');
  FlashMessage.showCustomMessage({
    type: 'warning',
    message: t('warning'),
    description: t('message_channel_details_screen.members_kept', { names }),
    autoHide: false,
  });
}

type Props = { channel: ChatChannelDetail; canInvite: boolean };

export function MembersList({ channel, canInvite }: Props) {
  const users = usersOf(channel);
  const title = t('member_plural', { count: 2 });
  const check = useServerCheck();
  const [update] = ChannelOperations.UpdateChannelNorkMutation.use();
  const [updating, setUpdating] = useState(false);
  // Set when the picker opens, so the selection is later compared with what was offered then, even
  // if a newer channel has rendered in between.
  const offered = useRef<readonly User[]>([]);
  // What a failed update leaves undone is ticked and unticked again at the next opening.
  const undone = useRef<{ before: readonly User[]; selected: readonly User[] }>(undefined);

  async function save(before: readonly User[], selected: readonly User[]) {
    // The server takes the whole list: an old one would throw out whoever has joined since.
    const answer = await check(ChannelDetailQuery, { id: channel.id });
    // Leaving here keeps the edit in undone, so the next opening offers it again.
    if (!answer) return;
    const members = answer.channel ? usersOf(answer.channel) : before;
    // Offered A and B, selected A and C, and now A, B and D on the server: the edit removes B and
    // adds C, so A, C and D are sent and D stays a member.
    const userIds = Edits.mergeList(before, selected, members, Edits.byId).map(({ id }) => id);
    await update({
      variables: { input: { channelId: channel.id, userIds } },
      onCompleted(result) {
        undone.current = undefined;
        tellOutcome(result, userIds);
      },
    });
  }

  const openPicker = usePicker('EMPLOYEES_SELECT_SCREEN', async (selected: readonly User[]) => {
    // Recorded before the first request, so the edit survives whether the check or the update
    // fails.
    undone.current = { before: offered.current, selected };
    setUpdating(true);
    await save(offered.current, selected);
    setUpdating(false);
  });
  function pick() {
    // With nothing undone, before and selected are the same list, so the merge changes nothing and
    // the picker opens with the current members.
    const { before, selected } = undone.current ?? { before: users, selected: users };
    // The baseline is the current list, not the merged value. A repeated edit therefore still
    // counts as a change when it is saved.
    offered.current = users;
    openPicker({ title, value: Edits.mergeList(before, selected, users, Edits.byId), type_: 'all' });
  }

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Nork__UI_Text.Headline accessibilityRole="header" style={styles.title}>
          {`${title} (${users.length})`}
        </Nork__UI_Text.Headline>
        {canInvite && (
          <Nork__UI_Button.TextButton loading={updating} onPress={pick}>
            <Nork__UI_Text.Body color="indigo">{t(users.length > 0 ? 'add_more' : 'add')}</Nork__UI_Text.Body>
          </Nork__UI_Button.TextButton>
        )}
      </View>
      <Nork__UI_UsersGroup users={users} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s5 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s3 },
  title: { flex: 1 },
});
