/**
 * Turns items, or sections of items, into one flat array of rows with keys for a list to draw.
 * `sectionRows` builds on `itemRows` and prefixes the keys.
 */
export type ListSection<Item> = { key: string; data: readonly Item[] };

/** A line of the list. Sections are laid out flat, each as its header, its items and its footer. */
export type ListRow<Item, Section> =
  | { kind: 'item'; key: string; itemKey: string; item: Item; index: number }
  | { kind: 'header' | 'footer'; key: string; section: Section };

type KeyOf<Item> = (item: Item, index: number) => string;

/**
 * With the prefix `item/a/`, an item keyed `7` gets the row key `item/a/7` and keeps `7` as its
 * `itemKey`.
 */
export function itemRows<Item>(items: readonly Item[], keyOf: KeyOf<Item>, prefix = '') {
  return items.map((item, index): ListRow<Item, never> => {
    const itemKey = keyOf(item, index);
    return { kind: 'item', key: prefix + itemKey, itemKey, item, index };
  });
}

export function sectionRows<Item, Section extends ListSection<Item>>(
  sections: readonly Section[],
  keyOf: KeyOf<Item>,
) {
  // An empty section still yields its header and footer. `index` starts at 0 in each section.
  return sections.flatMap((section): ListRow<Item, Section>[] => [
    { kind: 'header', key: `header/${section.key}`, section },
    ...itemRows(section.data, keyOf, `item/${section.key}/`),
    { kind: 'footer', key: `footer/${section.key}`, section },
  ]);
}
