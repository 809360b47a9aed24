/*
 * Shows the phone's contacts in a searchable list and creates members from those who are picked.
 * The search narrows the contacts, paging cuts that result to what is drawn, and the drawn ones
 * are compared with the loaded members to mark who is already invited. The choice is kept apart
 * from all three, so neither a search nor paging changes it. The header button passes a tap guard
 * and then sends: unusable contacts are set aside, the server is asked about an earlier request in
 * doubt, and only then does the mutation go out.
 */
import { useApolloClient } from '@apollo/client/react';
import { StackActions, useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { useTapGuard } from '#/core/useTapGuard';
import { ContactHelpers } from '#/features/people/ContactHelpers';
import { ContactItem } from '#/features/people/ContactItem';
import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import { useContacts } from '#/features/people/useContacts';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import { Selectable } from '#/form/pickers/Selectable';
import { useKeyword } from '#/form/pickers/useKeyword';
import { isAwaited } from '#/graphql/isAwaited';
import { SentOnceLink } from '#/graphql/links/SentOnceLink';
import { UsersNorkQuery, UsersQuery } from '#/graphql/SharedOperations';
import { useServerCheck } from '#/graphql/useServerCheck';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import type { Contact } from '#/platform/contacts';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { SearchBar } from '#/ui/controls/SearchBar';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Taken off their object and called on their own, so none of these may rely on "this".
 */
const { getFirstEmail, getFullName, compare, isImportedAs, formatPhoneNumber, toUserInput, splitForImport } =
  ContactHelpers;
const { avatarSize, avatarMarginRight } = ContactItem;

/** An address book can be long: so many more are drawn each time its end comes near. */
const pageSize = 25;

/** Everybody who has or had a place in the workspace. */
const members = { filter: { userStates: ['ACTIVE' as const, 'DEACTIVATED' as const] }, first: 1000 };

/**
 * Gives the function that sends and whether it is busy, which covers the check as well as the
 * mutation. The paths that send nothing call one of the two callbacks too, because the caller's
 * tap guard stays taken until it is released.
 */
function useSend(onSent: () => void, onFailure: () => void) {
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const { fromGetStartedSteps } = useRouteParams<'CONTACTS_SELECT_SCREEN'>();
  const [createUsers, creating] = CreateUsersNorkMutation.use();
  const client = useApolloClient();
  const check = useServerCheck();
  const [checking, setChecking] = useState(false);

  /** Without those whom a request that got no answer has added. Gives nothing when the server can't be asked. */
  async function findMissing(contacts: readonly Contact[]) {
    // With no request in doubt, nobody can have been added unseen, and the extra query is spared.
    if (!SentOnceLink.isInDoubt('createUsers')) return contacts;
    // The mutation's own flag is not on yet, so without this the button would look idle during the
    // query.
    setChecking(true);
    const found = await check(UsersQuery, members);
    setChecking(false);
    const added = found?.users?.edges?.flatMap((edge) => edge?.node ?? []) ?? [];
    // An empty list and a missing one mean different things to the caller: empty says that
    // everybody was added already, which is a success, while no answer says that nothing is known,
    // which is a failure.
    return found && contacts.filter((contact) => !added.some((user) => isImportedAs(contact, user)));
  }

  const send = async (chosen: readonly Contact[]) => {
    const { accepted, skipped } = splitForImport(chosen);
    const notInvited = t('contacts_not_invited', { names: skipped.map(getFullName).join(', ') });
    // When nobody can be sent, no request is made, and the message names everyone who was chosen.
    if (accepted.length === 0) {
      onFailure();
      return FlashMessage.showErrorMessage(notInvited);
    }
    // Runs after the mutation, and also when the check finds that nobody is left to add.
    function onCompleted() {
      // Nothing waits for this refresh, and its failure is ignored: the members have been added
      // either way.
      if (fromGetStartedSteps)
        client.refetchQueries({ include: ['WorkspaceGetStartedStepsQuery'] }).catch(() => {});
      // One accepted contact with an e-mail address is enough for the first text. Both look at
      // everyone accepted, not only at those in the last request, so people added by an earlier
      // unanswered one are counted and named too.
      const done = accepted.some(getFirstEmail)
        ? t('new_user_screen.done_message')
        : t('flash_message.success.description.added', { model: accepted.map(getFullName).join(', ') });
      // If somebody was skipped, the message stays until it is dismissed, so that the names can be
      // read.
      FlashMessage.showCustomMessage(
        skipped.length === 0
          ? { description: done }
          : { type: 'warning', message: notInvited, description: done, autoHide: false },
      );
      onSent();
    }
    // Has to come before the mutation. If a request for Ben and Ida went unanswered but had added
    // Ben, only Ida is left to send.
    const missing = await findMissing(accepted);
    if (!missing) return onFailure();
    if (missing.length === 0) return onCompleted();
    await createUsers({
      variables: { input: { usersInput: missing.map((contact) => toUserInput(contact, timezone)) } },
      onCompleted,
      onError: onFailure,
      onFailure,
    });
  };
  return [send, creating || checking] as const;
}

/** Brings people of the phone's address book into the workspace. */
function ContactsSelectScreen() {
  const navigation = useNavigation();
  const { fromGetStartedSteps } = useRouteParams<'CONTACTS_SELECT_SCREEN'>();
  const { all, reading, refused, openSettings } = useContacts();
  const usersQuery = UsersNorkQuery.use(members);
  const users = usersQuery.items;
  // Holds whole contacts rather than ids, so those a search hides can be sent without looking them
  // up.
  const [chosen, setChosen] = useState<readonly Contact[]>([]);
  const [keyword = '', search] = useKeyword();

  // An empty search gives back the very same array, which the page count below depends on.
  const matching = useMemo(() => {
    const text = keyword.trim().toLowerCase();
    return text === '' ? all : all.filter((contact) => getFullName(contact).toLowerCase().includes(text));
  }, [all, keyword]);
  // The page count is stored with the list it was counted for. A new search makes a new array, the
  // two no longer match, and the count falls back to 1 at once, without an effect. With 34
  // contacts, page 1 shows 25 and page 2 all 34.
  const [drawn, setDrawn] = useState({ of: matching, pages: 1 });
  const pages = drawn.of === matching ? drawn.pages : 1;
  const shown = useMemo(() => matching.slice(0, pages * pageSize), [matching, pages]);
  // Each contact may be compared with up to 1000 members, so only the drawn ones are looked at.
  // The set holds the contact objects themselves, and the rows must be given the same objects.
  const invited = useMemo(
    () => new Set(shown.filter((contact) => users.some((user) => compare(contact, user)))),
    [shown, users],
  );

  // The button's loading state takes effect only with the next render. The guard also stops a
  // second tap that comes before that.
  const guard = useTapGuard();
  // When this screen is in front it closes, and the guard stays taken so that no further tap can
  // send during the transition.
  const [send, creating] = useSend(() => {
    if (!navigation.isFocused()) {
      // The person has left, or opened another page over this one, before the answer came.
      setChosen([]);
      guard.release();
    } else if (fromGetStartedSteps) navigation.dispatch(StackActions.popToTop());
    else navigation.goBack();
  }, guard.release);
  const done = () => {
    // With nobody chosen there is nothing to invite, and the button just leads back.
    if (chosen.length === 0) navigation.goBack();
    else if (guard.take()) void send(chosen);
  };
  useHeader({
    title: t('contacts'),
    right: <Nork__UI_Button.DoneButton buttonType="invite" loading={creating} onPress={done} />,
  });

  // Serves for an empty address book and for a search without a match. The button to the settings
  // comes only if access was refused.
  const empty = (
    <View>
      <Nork__Form_RemoteDataSelectField.DefaultEmptyComponent message={t('no_contacts_found')} />
      {refused && (
        <Nork__UI_Button.DoneButton
          buttonText={t('open_settings')}
          onPress={openSettings}
          style={styles.settings}
        />
      )}
    </View>
  );
  // The list waits for the members as well as the contacts: before they are known nobody would be
  // marked as invited, and a member could be picked. Taps are "handled" so that a row can be
  // picked while the keyboard is open.
  return (
    <View style={NorkStyles.flex}>
      <GridLayout.Row style={styles.search}>
        <SearchBar autoFocus={false} onChangeText={search} />
      </GridLayout.Row>
      {isAwaited(usersQuery) || reading ? (
        <Nork__UI_LoadingSpinner fullScreen />
      ) : (
        <FlatList
          data={shown}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          onEndReachedThreshold={0.42}
          onEndReached={() => setDrawn({ of: matching, pages: pages + 1 })}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={empty}
          renderItem={({ item }) => (
            <ContactItem
              contact={item}
              selected={chosen.some(({ id }) => id === item.id)}
              invited={invited.has(item)}
              onPress={() => setChosen((before) => Selectable.toggle(before, item))}
            />
          )}
        />
      )}
    </View>
  );
}

/**
 * Defined outside the screen so that it stays the same component between renders, and the list
 * need not mount its lines anew.
 */
const Separator = () => <Nork__UI_SeparatorLine marginLeft={Nork__UI_UserRow.separatorMarginLeft} />;

const styles = StyleSheet.create({
  search: { paddingVertical: Spacing.s3 },
  settings: { alignSelf: 'center', marginTop: Spacing.s5 },
});

export const Nork__ContactsSelectScreen = Object.assign(ContactsSelectScreen, {
  ContactItem,
  formatPhoneNumber,
  compare,
  avatarSize,
  avatarMarginRight,
});
