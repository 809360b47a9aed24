import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { ChannelDetailQuery } from '#/features/messaging/channels/ChannelOperations.generated';
import { useLoadOnPress } from '#/features/messaging/channels/useLoadOnPress';
import { usePicker } from '#/form/pickers/usePicker';
import type { ChatChannelDetail } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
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

const without = (users: readonly User[], others: readonly User[]) =>
  users.filter(({ id }) => !others.some((other) => other.id === id));

type Props = { channel: ChatChannelDetail; canInvite: boolean };

export function MembersList({ channel, canInvite }: Props) {
  const users = usersOf(channel);
  const title = t('member_plural', { count: 2 });
  const [update, updating] = ChannelOperations.UpdateChannelNorkMutation.use();
  const offered = useRef<readonly User[]>([]);
  // What a failed update leaves undone is ticked and unticked again at the next opening.
  const undone = useRef<{ added: readonly User[]; removed: readonly User[] }>(undefined);
  const openPicker = usePicker('EMPLOYEES_SELECT_SCREEN', (selected: readonly User[]) => {
    const userIds = selected.map(({ id }) => id);
    undone.current = {
      added: without(selected, offered.current),
      removed: without(offered.current, selected),
    };
    update({
      variables: { input: { channelId: channel.id, userIds } },
      onCompleted(result) {
        undone.current = undefined;
        tellOutcome(result, userIds);
      },
    });
  });
  // The whole list goes back to the server: an old one would throw out whoever has joined since.
  const [reload, reloading] = useLoadOnPress(ChannelDetailQuery);
  const pick = () =>
    reload(channel.id, (now) => {
      offered.current = usersOf(now);
      const { added = [], removed = [] } = undone.current ?? {};
      const kept = without(offered.current, removed);
      openPicker({ title, value: [...kept, ...without(added, kept)], type_: 'all' });
    });

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Nork__UI_Text.Headline accessibilityRole="header" style={styles.title}>
          {`${title} (${users.length})`}
        </Nork__UI_Text.Headline>
        {canInvite && (
          <Nork__UI_Button.TextButton loading={reloading || updating} onPress={pick}>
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
