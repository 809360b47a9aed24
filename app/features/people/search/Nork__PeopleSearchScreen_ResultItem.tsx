/*
 * Draws one found person as a row that opens their page. The photo is marked as the origin of a
 * shared element, so it can travel to that page.
 */
import { StyleSheet, View } from 'react-native';
import { openEmployee } from '#/features/people/team/openEmployee';
import type { User } from '#/graphql/fragments/users.generated';
import { SharedElements } from '#/navigation/api/SharedElements';
import { Nork__UI_AvatarSquare } from '#/ui/images/Nork__UI_AvatarSquare';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { Theme } from '#/ui/theme/Theme';

/**
 * Sizes are borrowed from the ordinary user row, so that both kinds of row line up.
 */
const { avatarSize, avatarMarginRight, separatorMarginLeft } = Nork__UI_UserRow;

function ResultItem({ item }: { item: User }) {
  const { id, name, email, avatarUrl } = item;
  const { systemBackground: backgroundColor } = Theme.useColors();
  // The element's id contains the person's, which keeps the photos in one list apart. The title
  // gets a warning sign when the e-mail is null or empty.
  return (
    <View style={{ backgroundColor }}>
      <Nork__UI_TableView.NavigationRow
        imageView={
          <SharedElements.SharedElement id={`employee.${id}.photo`} isOrigin style={styles.photo}>
            <Nork__UI_AvatarSquare imageUrl={avatarUrl} name={name} size={avatarSize} borderRadius={3} />
          </SharedElements.SharedElement>
        }
        title={email ? name : `${name}⚠️`}
        content="labelOnly"
        size="M"
        wraps
        onPress={() => openEmployee(item)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ photo: { marginRight: avatarMarginRight } });

/**
 * The results list takes its separator inset from here.
 */
export const Nork__PeopleSearchScreen_ResultItem = Object.assign(ResultItem, {
  avatarSize,
  avatarMarginRight,
  separatorMarginLeft,
});
