/*
 * One keyword from the search bar drives two queries, for channels and for people, whose first
 * results appear in a single list with channels on top. The two query states are merged into the
 * one state that the list component takes, so it handles loading, failure and refetching as if
 * there were one source. Above the rows stands the button for creating a channel, which stays
 * there whatever the search finds.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__SelectChannelScreen_CreateNewChannelButton } from '#/features/messaging/channels/browser/Nork__SelectChannelScreen_CreateNewChannelButton';
import { SearchResults } from '#/features/messaging/channels/browser/SearchResults';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import type { ChannelsQueryVariables } from '#/features/messaging/channels/ChannelOperations.generated';
import { useKeyword } from '#/form/pickers/useKeyword';
import type { ChatChannel } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { isAwaited } from '#/graphql/isAwaited';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { SearchBar } from '#/ui/controls/SearchBar';
import { KeyboardSpacer } from '#/ui/keyboard/KeyboardSpacer';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { List, type ListQuery } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Asked of each query separately, so five channels and five people make ten rows at most.
 */
const suggestions = 5;

/** Open channels to join and one's own; archived ones only for somebody who searches. */
function channelFilter(keyword: string): ChannelsQueryVariables['filter'] {
  // Spaces around the keyword are dropped, and a blank one becomes undefined, which leaves the
  // name condition out. The result also decides the third branch below: ' spring ' searches for
  // 'spring' with archived set to true, while a blank keyword leaves archived unset.
  const nameContains = keyword.trim() || undefined;
  return {
    _or: [
      { channelType: 'PRIVATE', nameContains, joined: true },
      { channelType: 'OPEN', nameContains, joined: true },
      { nameContains, joined: true, archived: nameContains ? true : undefined },
    ],
    channelType: 'OPEN',
    nameContains,
    joined: false,
  };
}

/** The first few channels and people as one list, which has no further pages. */
function useSuggestions(keyword: string) {
  const channels = ChannelOperations.ChannelsNorkQuery.use({
    filter: channelFilter(keyword),
    first: suggestions,
  });
  const users = UsersNorkQuery.use(
    { filter: { keyword }, first: suggestions },
    { fetchPolicy: 'cache-first' },
  );
  // They show together, so that no row moves under a finger.
  const isWaiting = [channels, users].some(isAwaited);
  // While either query is awaited the list is empty, even if the other has its rows already.
  const items: (ChatChannel | User)[] = isWaiting ? [] : [...channels.items, ...users.items];
  // The list counts as failed only when it has nothing to show: if the channels fail but three
  // people were found, those three appear and failed stays false. The error is still passed on,
  // the channels' first.
  const query: ListQuery = {
    error: channels.error ?? users.error,
    loading: channels.loading || users.loading,
    initialLoading: isWaiting,
    failed: !isWaiting && items.length === 0 && (channels.failed || users.failed),
    refetching: channels.refetching || users.refetching,
    // Both are fetched again together, and the promise settles only after both have succeeded or
    // one has failed.
    refetch: async () => void (await Promise.all([channels.refetch(), users.refetch()])),
    hasNextPage: false,
    fetchingMore: false,
    fetchMoreFailed: false,
    // Nothing to do, since hasNextPage is false; the list's query type still wants the function.
    fetchMore() {},
  };
  return { query, items };
}

/**
 * The type name alone tells the two kinds apart, so both must be queried with it: whatever is not
 * a User is drawn as a channel.
 */
const renderItem = (item: ChatChannel | User) =>
  item.__typename === 'User' ? (
    <SearchResults.UserItem user={item} />
  ) : (
    <SearchResults.ChannelItem channel={item} />
  );

/** Where a new conversation begins: with a channel, a person, or a channel of one's own. */
export function Nork__SelectChannelScreen() {
  const { title = t('select_channel_screen.title') } = useRouteParams<'SELECT_CHANNEL_SCREEN'>();
  useHeader({ title });
  // The default covers the time before anything is typed, so the filter can trim a string in every
  // case.
  const [keyword = '', search] = useKeyword();
  const { query, items } = useSuggestions(keyword);
  return (
    <View style={NorkStyles.flex}>
      <View style={styles.search}>
        <SearchBar autoFocus={false} placeholder={t('select_channel_screen.search')} onChangeText={search} />
      </View>
      <List
        query={query}
        items={items}
        renderItem={renderItem}
        separator={SearchResults.separatorMarginLeft}
        header={
          <>
            <Nork__SelectChannelScreen_CreateNewChannelButton />
            <Nork__UI_Text.Headline
              color="secondaryLabel"
              accessibilityRole="header"
              style={styles.suggested}
            >
              {t('suggested')}
            </Nork__UI_Text.Headline>
          </>
        }
      />
      <KeyboardSpacer />
      <Nork__UI_KeyboardAccessoryNavigation />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { padding: GridMetrics.marginSize },
  suggested: { paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s4 },
});
