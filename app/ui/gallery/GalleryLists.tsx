/*
 * Runs the shared `List` through its situations: loading further pages, jumping between sections,
 * and having no items while loading, empty or failed. No server is involved; queries are plain
 * objects built on one settled base, and a timer stands for the waiting. The paged example alone
 * changes its query over time, from its own state.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Block, Side } from '#/ui/gallery/Blocks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List, type ListHandle, type ListQuery } from '#/ui/lists/List';
import { EmptyState } from '#/ui/status/EmptyState';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote } = Nork__UI_Text;

const aMoment = () => new Promise<void>((resolve) => setTimeout(resolve, 800));
/**
 * Ids count from '1' as strings: `rowsOf(3)` gives '1', '2' and '3'. A longer call repeats the ids
 * of a shorter one, so rows already shown keep theirs when a page is added.
 */
const rowsOf = (length: number) => Array.from({ length }, (_, index) => ({ id: String(index + 1) }));
/**
 * Thirty sections with keys '1' to '30' and four rows each. Row ids start again at '1' in each
 * section, so they are unique only within it.
 */
const days = rowsOf(30).map(({ id }) => ({ key: id, title: `Day ${id}`, data: rowsOf(4) }));

/**
 * The settled state that the other queries spread and override. Its `refetch` waits 800 ms and
 * changes nothing.
 */
const loaded: ListQuery = {
  error: undefined,
  loading: false,
  initialLoading: false,
  failed: false,
  refetching: false,
  refetch: aMoment,
};

const renderRow = ({ id }: { id: string }) => (
  <GridLayout.Row style={styles.row}>
    <Body>Row {id}</Body>
  </GridLayout.Row>
);

function Band({ text }: { text: string }) {
  return (
    <GridLayout.Row style={[styles.row, { backgroundColor: Theme.useColors().gray6 }]}>
      <Footnote color="secondaryLabel">{text}</Footnote>
    </GridLayout.Row>
  );
}

function Paged() {
  // `requests` counts finished requests, including the failed one, while `pages` counts what is
  // shown. They share one state object so that a request ends in a single update.
  const [{ pages, requests, loading }, set] = useState({ pages: 1, requests: 0, loading: false });
  async function fetchMore() {
    set({ pages, requests, loading: true });
    await aMoment();
    // The first request leaves `pages` at 1, the second makes it 2 and the third 3, after which
    // `hasNextPage` is false. The values are those of the render that made this function, so a
    // call that overlaps another one computes the same result instead of adding a further page.
    set({ pages: requests === 0 ? pages : pages + 1, requests: requests + 1, loading: false });
  }
  // True after the first request has finished and until the next one starts; the retry sets
  // `loading` and so clears it.
  const fetchMoreFailed = requests === 1 && !loading;
  const query = {
    ...loaded,
    loading,
    fetchingMore: loading,
    hasNextPage: pages < 3,
    fetchMore,
    fetchMoreFailed,
  };
  return <List query={query} items={rowsOf(pages * 10)} renderItem={renderRow} style={styles.list} />;
}

function Sections() {
  // Empty until the list is mounted, hence the optional calls below. 'To day 25' passes a section
  // key from `days`, not a title or an index.
  const list = useRef<ListHandle>(null);
  return (
    <>
      <GridLayout.Row style={styles.row}>
        <Side>
          <Nork__UI_Button.ResetButton text="Top" onPress={() => list.current?.scrollToTop()} />
          <Nork__UI_Button.ResetButton text="To day 25" onPress={() => list.current?.scrollToSection('25')} />
          <Nork__UI_Button.ResetButton text="End" onPress={() => list.current?.scrollToEnd()} />
        </Side>
      </GridLayout.Row>
      <List
        ref={list}
        sections={days}
        renderItem={renderRow}
        renderSectionHeader={({ title }) => <Band text={title} />}
        style={styles.list}
      />
    </>
  );
}

/**
 * The keys double as block titles and appear in this order.
 */
const withoutItems: Record<string, ListQuery> = {
  Loading: { ...loaded, loading: true, initialLoading: true },
  Empty: loaded,
  Failed: { ...loaded, failed: true },
};

const nothing = (
  <EmptyState
    picture={<Nork__UI_Icon.SchedulingEmptyIcon width={77} height={77} fill="tertiaryLabel" stroke="none" />}
    headline="Nothing here yet"
    body="What you add will appear here"
    button={{ text: 'Add', onPress: () => undefined }}
  />
);

export function GalleryLists() {
  return (
    <View>
      <Block title="Pagination; the second page fails once" wide>
        <Paged />
      </Block>
      <Block title="Sections" wide>
        <Sections />
      </Block>
      {Object.entries(withoutItems).map(([title, query]) => (
        <Block key={title} title={title} wide>
          <List
            query={query}
            items={[]}
            renderItem={renderRow}
            header={<Band text="The header stays" />}
            empty={nothing}
            style={styles.list}
          />
        </Block>
      ))}
    </View>
  );
}

/**
 * With rows of 44, the first page of ten is 440 high in a box of 220, so the list has something to
 * scroll from the start.
 */
const styles = StyleSheet.create({
  list: { flex: 0, flexBasis: 220, height: 220 },
  row: { height: 44, alignItems: 'center' },
});
