/*
 * Shows the first people from the server and lets them be removed from the cached list and brought
 * back. The query and the cached list work on the same cache, while the removed users are kept in
 * local state. That state decides whether the plus button shows and whether leaving raises a
 * question.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { CachedList } from '#/graphql/cache/CachedList';
import type { User } from '#/graphql/fragments/users.generated';
import { UsersNorkQuery, UsersQuery } from '#/graphql/SharedOperations';
import { useHeader } from '#/navigation/api/useHeader';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

/**
 * The query and the cached list both take these variables, so an edit reaches the very list on
 * show.
 */
const variables = { first: 5 };

/** A whole screen: its header, a list from the server, edits of the cached list, and the question before leaving. */
export function ScreenGallery() {
  const query = UsersNorkQuery.use(variables);
  const people = CachedList.of(useApolloClient().cache, UsersQuery, variables);
  const [removed, setRemoved] = useState<User[]>([]);
  // Undefined while the list is empty, and then the menu gets undefined in place of its item.
  const [first] = query.items;

  const leave = useLeaveGuard({
    when: removed.length > 0,
    message: 'Save the shorter list?',
    onSave() {
      FlashMessage.showCustomMessage({ description: 'Only the cache has changed' });
      // By the time somebody saves, the hook has returned and this constant is set.
      leave();
    },
  });
  const bringBack = () => {
    people.add(removed);
    // Emptying the state also hides the plus button and lifts the leave guard.
    setRemoved([]);
  };
  const remove = (user: User) => {
    people.remove(user.id);
    setRemoved([...removed, user]);
  };
  // Only a missing count becomes 'No people'; a count of zero reads '0 people', since ?? lets 0
  // through.
  useHeader({
    title: `${query.result.data?.users.totalCount ?? 'No'} people`,
    right: (
      <>
        {removed.length > 0 && <Nork__UI_Button.PlusButton onPress={bringBack} />}
        <MoreMenu
          items={[
            first && {
              icon: <Nork__UI_Icon.Trash width={18} height={18} fill="red" stroke="none" />,
              title: 'Remove the first',
              description: 'From the cached list only',
              type_: 'danger',
              onPress: () => remove(first),
            },
          ]}
        />
      </>
    ),
  });

  return (
    <List
      query={query}
      items={query.items}
      renderItem={({ name }, index) => <Nork__UI_InfoRow label={name} value={String(index + 1)} />}
    />
  );
}
