import { t } from '#/i18n/I18n';

/** How a select list deals with its options. The option that is absent stands for "none". */
export type Selectable<Item, Value = Item> = {
  /** Also tells the options of a select field apart. Those from the server go by their ids. */
  getLabel: (item: Item | undefined) => string;
  getValue: (item: Item | undefined) => Value | undefined;
  getIsSelectable: (item: Item | undefined) => boolean;
  compareValue: (one: Value | undefined, other: Value | undefined) => boolean;
};

const isSameRecord = (one: { id: string } | undefined, other: { id: string } | undefined) =>
  one?.id === other?.id;

/** Records of the server, each its own value: `Selectable.ofRecords<User>(({ name }) => name)`. */
function ofRecords<Item extends { id: string }>(getLabel: (item: Item) => string): Selectable<Item> {
  return {
    getLabel: (item) => (item ? getLabel(item) : t('none')),
    getValue: (item) => item,
    getIsSelectable: () => true,
    compareValue: isSameRecord,
  };
}

/** Takes a record out of the chosen ones, or adds it at the end. */
function toggle<Item extends { id: string }>(chosen: readonly Item[], item: Item): readonly Item[] {
  const others = chosen.filter(({ id }) => id !== item.id);
  return others.length < chosen.length ? others : [...chosen, item];
}

export const Selectable = { ofRecords, toggle };
