/*
 * Asks the server for people matching the keyword and shows the first page only, with a text of
 * its own when nobody is found.
 */
import { useMemo } from 'react';
import { Nork__PeopleSearchScreen_ResultItem } from '#/features/people/search/Nork__PeopleSearchScreen_ResultItem';
import { SearchHeading } from '#/features/people/search/SearchHeading';
import type { User } from '#/graphql/fragments/users.generated';
import { NorkQuery } from '#/graphql/NorkQuery';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { List } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Serves as both the size of the request and the cut, so a fresh answer is never shortened.
 */
const first = NorkQuery.defaultPerPage;
/**
 * Spread after the query's own fields, so these win and the list sees nothing more to fetch. In
 * the other order, scrolling would load further pages that the cut then hides.
 */
const onePage = { fetchMore: undefined, hasNextPage: false, fetchingMore: false, fetchMoreFailed: false };

/**
 * Defined outside the component, so it stays the same function on every render.
 */
const renderItem = (user: User) => <Nork__PeopleSearchScreen_ResultItem item={user} />;

export function Nork__PeopleSearchScreen_SearchResults({ keyword }: { keyword: string }) {
  const query = UsersNorkQuery.use({ filter: { keyword }, first });
  // A picker may have cached more pages for the same keyword.
  const users = useMemo(() => query.items.slice(0, first), [query.items]);
  return (
    <List
      query={{ ...query, ...onePage }}
      items={users}
      renderItem={renderItem}
      separator={Nork__PeopleSearchScreen_ResultItem.separatorMarginLeft}
      onRefresh={false}
      header={<SearchHeading text={t('people_search_screen.search_results')} />}
      empty={
        <GridLayout.Row style={{ marginTop: Spacing.s4 }}>
          <Nork__UI_Text.Body>{t('people_search_screen.no_search_results')}</Nork__UI_Text.Body>
        </GridLayout.Row>
      }
    />
  );
}
