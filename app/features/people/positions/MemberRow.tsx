/*
 * Draws one person as a table row with an avatar, for the details and for the form's list of
 * members.
 */
import { StyleSheet } from 'react-native';
import type { User } from '#/graphql/fragments/users.generated';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { user: User; avatarSize: number; title?: string };

/**
 * `title` changes only the visible text, as in "Ann (You)"; the avatar still gets the plain name.
 */
export function MemberRow({ user: { name, avatarUrl }, avatarSize, title = name }: Props) {
  return (
    <Nork__UI_TableView.Row
      imageView={
        <Nork__UI_AvatarCircle imageUrl={avatarUrl} name={name} size={avatarSize} style={styles.avatar} />
      }
      title={title}
      content="labelOnly"
    />
  );
}

const styles = StyleSheet.create({ avatar: { marginRight: Spacing.s3 } });
