// biome-ignore-all lint/correctness/noComponentHookFactories: fields are made once, when their module loads

import { memo, type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '#/core/useLatest';
import type { Selectable } from '#/form/pickers/Selectable';
import { SelectRow } from '#/form/pickers/SelectRow';
import { useKeyword } from '#/form/pickers/useKeyword';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { type ConnectionRecord, type NodeOf, NorkQuery, type PageState } from '#/graphql/NorkQuery';
import { t } from '#/i18n/I18n';
import { SearchBar } from '#/ui/controls/SearchBar';
import { KeyboardSpacer } from '#/ui/keyboard/KeyboardSpacer';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { List } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { renderNote, Styles } = SelectRow;

/** A list no longer than this shows the chosen ones where they are. */
const shortList = 10;

type SelectQuery<Data, Variables, Connection, Item, Extra> = {
  Query: GraphQLDocument<Data, Variables>;
  getQueryResult: (data: Data | undefined) => Connection | null | undefined;
  /** The same variables from the last cursor on, unless given. */
  makeFetchMoreVariables?: (
    pageInfo: PageState,
    variables: NoInfer<Variables>,
  ) => NoInfer<Variables> | undefined;
  /** `extraVariables` are the caller's, such as the schedules whose people are listed. */
  makeVariables: (keyword?: string, extraVariables?: Extra) => NoInfer<Variables>;
  Item: Selectable<Item>;
};

type ListProps<Item, Extra> = {
  extraVariables?: Extra;
  /** Puts a "none" first, unless the list is empty. */
  allowNone?: boolean;
  searchable?: boolean;
  autoFocusSearchBox?: boolean;
  separatorMarginLeft?: number;
  /** Between the search bar and the options. */
  note?: string;
  /** Above the search bar. */
  guidelineComponent?: ReactNode;
  /** In place of the spinner of the first load. */
  loadingComponent?: ReactNode;
  /** In place of an empty list. What was searched for tells "no match" from "nothing there". */
  emptyComponent?: ReactNode | ((keyword: string | undefined) => ReactNode);
  keyExtractor?: (item: Item | undefined, index: number) => string;
};

type RenderItem<Item> = (item: Item | undefined) => ReactNode;

type FieldProps<Item, Extra> = ListProps<Item, Extra> & {
  /** Draws an option, without its mark. An option for which nothing is drawn is left out. */
  renderItem?: RenderItem<Item>;
  onSelect: (value: Item | undefined) => void;
};

type RemoteSingleSelectProps<Item, Extra> = FieldProps<Item, Extra> & {
  /** Chosen when the picker opened: comes first in a long list. */
  initialValue?: Item;
  value?: Item;
};

type RemoteMultiSelectProps<Item, Extra> = FieldProps<Item, Extra> & {
  /** Chosen when the picker opened: come first in a long list. */
  initialValues?: readonly Item[];
  values?: readonly Item[];
};

const none: readonly never[] = [];
const isDrawn = (content: ReactNode) => content !== null && content !== undefined && content !== false;

function makeOptionalData<Item>(items: readonly Item[], allowNone = false): (Item | undefined)[] {
  return allowNone && items.length > 0 ? [undefined, ...items] : [...items];
}

type EmptyProps = { title?: string; message?: string };

function DefaultEmptyComponent({
  title = t('no_data'),
  message = t('form.select_field.empty'),
}: EmptyProps): ReactNode {
  return (
    <View style={styles.empty}>
      <Nork__UI_Text.Headline style={NorkStyles.textCenter}>{title}</Nork__UI_Text.Headline>
      <Nork__UI_Text.Body color="secondaryLabel" style={[NorkStyles.textCenter, styles.message]}>
        {message}
      </Nork__UI_Text.Body>
    </View>
  );
}

/**
 * The list of a picker screen whose options come from the server in pages. The screen holds what is chosen.
 *
 *     const UserSelectField = Nork__Form_RemoteDataSelectField.Make({
 *       ...UsersNorkableQuery,
 *       makeVariables: (keyword, scheduleIds?: string[]) => ({ filter: { keyword, scheduleIds } }),
 *       Item: Selectable.ofRecords<User>(({ name }) => name),
 *     });
 *     <UserSelectField.SingleSelect value={inputs.value} onSelect={select} renderItem={renderUser} />
 */
function Make<
  Data,
  Variables,
  Connection extends ConnectionRecord,
  Item extends { id: string } = NodeOf<Connection> & { id: string },
  Extra = undefined,
>(config: SelectQuery<Data, Variables, Connection, Item, Extra>) {
  const { makeVariables } = config;
  const { getLabel, getValue, getIsSelectable, compareValue } = config.Item;
  const NorkableDataQuery = NorkQuery.MakeConnection<Data, Variables, Connection>(config);

  const defaultRenderItem: RenderItem<Item> = (item) => (
    <Nork__UI_Text.Body>{getLabel(item)}</Nork__UI_Text.Body>
  );
  const keyOf = (item: Item | undefined) => item?.id ?? 'none';

  /** The chosen ones first, also those on a page to come, when the list is too long to find them in it. */
  function lift(items: readonly Item[], selectedItems: readonly Item[]): readonly Item[] {
    if (items.length <= shortList || selectedItems.length === 0) return items;
    const isLifted = (item: Item) => selectedItems.some((other) => compareValue(other, item));
    return [...selectedItems, ...items.filter((item) => !isLifted(item))];
  }

  type BodyProps = ListProps<Item, Extra> & { selectedItems?: readonly Item[]; renderItem: RenderItem<Item> };

  function OptionsBody({
    selectedItems = none,
    renderItem,
    extraVariables,
    allowNone,
    searchable = true,
    autoFocusSearchBox = false,
    separatorMarginLeft,
    note,
    guidelineComponent,
    loadingComponent,
    emptyComponent = <DefaultEmptyComponent />,
    keyExtractor = keyOf,
  }: BodyProps) {
    const [keyword, search] = useKeyword();
    const variables = makeVariables(keyword, extraVariables);
    const query = NorkableDataQuery.use(...([variables] as Parameters<typeof NorkableDataQuery.use>));
    const items = query.items as unknown as Item[];

    const options = useMemo(
      () => makeOptionalData(lift(items, selectedItems), allowNone),
      [items, selectedItems, allowNone],
    );
    const rows = options
      .map((item, index) => ({ key: keyExtractor(item, index), row: renderItem(item) }))
      .filter(({ row }) => isDrawn(row));

    return (
      <View style={NorkStyles.flex}>
        {guidelineComponent}
        {searchable && (
          <GridLayout.Row style={styles.search}>
            <SearchBar onChangeText={search} autoFocus={autoFocusSearchBox} />
          </GridLayout.Row>
        )}
        {note !== undefined && renderNote(note)}
        <List
          query={query}
          items={rows}
          keyExtractor={({ key }) => key}
          renderItem={({ row }) => row}
          separator={separatorMarginLeft}
          placeholder={loadingComponent}
          empty={typeof emptyComponent === 'function' ? emptyComponent(keyword) : emptyComponent}
        />
        <KeyboardSpacer />
        <Nork__UI_KeyboardAccessoryNavigation />
      </View>
    );
  }

  function SingleSelect({
    initialValue,
    value,
    onSelect,
    renderItem = defaultRenderItem,
    ...list
  }: RemoteSingleSelectProps<Item, Extra>) {
    const selectedItems = useMemo(() => (initialValue ? [initialValue] : none), [initialValue]);
    const renderRow = (item: Item | undefined) => {
      const content = renderItem(item);
      if (!isDrawn(content)) return null;
      const isChecked = compareValue(getValue(item), value);
      return (
        <SelectRow
          role="radio"
          isChecked={isChecked}
          onPress={() => getIsSelectable(item) && onSelect(getValue(item))}
        >
          {content}
        </SelectRow>
      );
    };
    return <OptionsBody {...list} selectedItems={selectedItems} renderItem={renderRow} />;
  }

  type ItemProps = {
    item: Item | undefined;
    isSelected: boolean;
    renderItem: RenderItem<Item>;
    onPress: (item: Item | undefined) => void;
  };

  const SelectItem = memo(({ item, isSelected, renderItem, onPress }: ItemProps) => (
    <SelectRow role="checkbox" isChecked={isSelected} onPress={() => onPress(item)}>
      {renderItem(item)}
    </SelectRow>
  ));

  function MultiSelectField({
    initialValues = none,
    values = none,
    onSelect,
    renderItem = defaultRenderItem,
    ...list
  }: RemoteMultiSelectProps<Item, Extra>) {
    // Who is ticked afterwards stays in place, where the next tap is aimed at their neighbour.
    const [lifted] = useState(initialValues);
    const press = useLatest((item: Item | undefined) => {
      if (getIsSelectable(item)) onSelect(getValue(item));
    });
    const renderRow = (item: Item | undefined) => {
      if (!isDrawn(renderItem(item))) return null;
      const isSelected =
        item === undefined
          ? values.length === 0
          : values.some((value) => compareValue(value, getValue(item)));
      return <SelectItem item={item} isSelected={isSelected} renderItem={renderItem} onPress={press} />;
    };
    return <OptionsBody {...list} selectedItems={lifted} renderItem={renderRow} />;
  }
  const MultiSelect = Object.assign(MultiSelectField, { SelectItem });

  return {
    makeOptionalData,
    defaultRenderItem,
    renderNote,
    NorkableDataQuery,
    OptionsBody,
    SingleSelect,
    MultiSelect,
  };
}

const styles = StyleSheet.create({
  search: { paddingVertical: Spacing.s3 },
  empty: { alignItems: 'center', paddingHorizontal: 60, paddingTop: 92 },
  message: { marginTop: Spacing.s2 },
});

export const Nork__Form_RemoteDataSelectField = { Make, DefaultEmptyComponent, Styles };
