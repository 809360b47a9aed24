// biome-ignore-all lint/correctness/noComponentHookFactories: fields are made once, when their module loads
import isEqual from 'fast-deep-equal';
import { memo, type ReactNode, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import type { Selectable } from '#/form/pickers/Selectable';
import { SelectRow } from '#/form/pickers/SelectRow';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';

const { renderNote } = SelectRow;

const Styles = StyleSheet.create({
  itemContainer: SelectRow.Styles.itemContainer,
  item: SelectRow.Styles.item,
  checkmark: { width: 20 },
  /** Of what stands in the room of a row that is still loading. */
  loadingSkeletonContainer: { marginHorizontal: GridMetrics.marginSize },
});

type OptionsProps<Item> = {
  data?: readonly Item[];
  /** Listed before `data`. */
  additionItems?: readonly Item[];
  /** Puts a "none" first. */
  allowNone?: boolean;
  separatorMarginLeft?: number;
  /** Above the options. */
  note?: string;
};

type FieldProps<Item> = OptionsProps<Item> & {
  /** Of the page with the options. */
  title?: string;
  /** Draws the row in the form. */
  render?: (open: () => void) => ReactNode;
  /** Draws an option, without its mark. */
  renderOptionItem?: (item: Item | undefined) => ReactNode;
};

type SingleSelectProps<Item, Value> = FieldProps<Item> & {
  /**
   * Undefined checks the none option if compareValue finds it equal to getValue(undefined), as
   * DefaultSelectable does.
   */
  value?: Value;
  onSelect?: (value: Value | undefined) => void;
};

type MultiSelectProps<Item, Value> = FieldProps<Item> & {
  values?: readonly Value[];
  onSelect?: (values: readonly Value[]) => void;
  /** False keeps what was chosen before. */
  allowUnselect?: boolean;
};

const nothing = () => {};
const drawNothing = () => null;
/**
 * One shared empty array. A literal [] as the default would be a new array at each render and make
 * the useMemo in Body run again each time.
 */
const none: readonly never[] = [];

/**
 * Undefined stands for none among the options: [a, b] becomes [undefined, a, b] with allowNone,
 * and a plain copy without it. The functions of a Selectable must therefore accept undefined as an
 * item.
 */
function makeOptionalData<Item>(items: readonly Item[], allowNone = false): (Item | undefined)[] {
  return allowNone ? [undefined, ...items] : [...items];
}

/**
 * A field for one or several of a few options that are at hand. They show on a page of their own.
 *
 *     const PayPeriodField = Nork__Form_SelectField.Make<PayPeriod, PayPeriodType>({ getLabel, … });
 *     <PayPeriodField.SingleSelect data={payPeriods} value={type} onSelect={setType} render={…} />
 */
function Make<Item, Value = Item>(selectable: Selectable<Item, Value>) {
  // Called without their object, so they must not rely on `this`. Each call of Make creates new
  // component types: a call during render would remount the field and lose its state.
  const { getLabel, getValue, getIsSelectable, compareValue } = selectable;

  const defaultRenderItem = (item: Item | undefined): ReactNode => (
    <Nork__UI_Text.Body>{getLabel(item)}</Nork__UI_Text.Body>
  );

  type ListProps = {
    options: readonly (Item | undefined)[];
    renderItem: (item: Item | undefined) => ReactNode;
    separatorMarginLeft?: number;
    note?: string;
  };

  // The label doubles as the list key, so the labels of one list, that of none included, need to
  // differ.
  function Options({ options, renderItem, separatorMarginLeft, note }: ListProps) {
    return (
      <View style={NorkStyles.flex}>
        {note !== undefined && renderNote(note)}
        <List
          items={options}
          keyExtractor={getLabel}
          renderItem={(item) => renderItem(item)}
          separator={separatorMarginLeft}
        />
      </View>
    );
  }

  function Body({
    data = none,
    additionItems = none,
    allowNone,
    ...props
  }: OptionsProps<Item> & Pick<ListProps, 'renderItem'>) {
    // With allowNone, additionItems [x] and data [a, b] give none, x, a, b. The list is rebuilt
    // when an input changes identity, so a caller that writes data inline gets a new one at each
    // render.
    const options = useMemo(
      () => makeOptionalData([...additionItems, ...data], allowNone),
      [additionItems, data, allowNone],
    );
    return <Options {...props} options={options} />;
  }
  const OptionsBody = Object.assign(Body, { Options });

  function SingleSelect({
    title,
    value,
    onSelect = nothing,
    render = drawNothing,
    renderOptionItem = defaultRenderItem,
    ...options
  }: SingleSelectProps<Item, Value>) {
    const renderItem = (item: Item | undefined, close: () => void) => {
      const isChecked = compareValue(getValue(item), value);
      return (
        <SelectRow
          role="radio"
          isChecked={isChecked}
          onPress={() => {
            // A press on an option that cannot be selected does nothing, and the page stays open.
            // Pressing the option already chosen reports it again and closes.
            if (!getIsSelectable(item)) return;
            onSelect(getValue(item));
            close();
          }}
        >
          {renderOptionItem(item)}
        </SelectRow>
      );
    };
    return (
      <Nork__Form_Modal
        title={title}
        renderInputRow={render}
        renderBody={(close) => <OptionsBody {...options} renderItem={(item) => renderItem(item, close)} />}
      />
    );
  }

  type ItemProps = {
    item: Item | undefined;
    isSelected: boolean;
    isRemovable: boolean;
    renderOptionItem: (item: Item | undefined) => ReactNode;
    onPress: (item: Item | undefined) => void;
  };

  // memo spares the unchanged rows when one is toggled, but only while item, onPress and
  // renderOptionItem keep their identity. defaultRenderItem does, being made once per Make; a
  // function the caller writes inline does not.
  const SelectItem = memo(({ item, isSelected, isRemovable, renderOptionItem, onPress }: ItemProps) => (
    <SelectRow
      role="checkbox"
      isChecked={isSelected}
      disabled={!isRemovable}
      mark={
        <View style={[Styles.checkmark, !isRemovable && styles.fixed]}>
          {isSelected && <Nork__UI_Icon.Checkmark width={20} height={20} fill="indigo" stroke="none" />}
        </View>
      }
      onPress={() => onPress(item)}
    >
      {renderOptionItem(item)}
    </SelectRow>
  ));

  const holds = (values: readonly Value[], value: Value | undefined) =>
    values.some((other) => compareValue(other, value));

  /** What was chosen and not yet reported. It outlives the page, until the caller comes with other values. */
  function useSelection(values: readonly Value[], allowUnselect: boolean) {
    const [selection, setSelection] = useState(values);
    const [given, setGiven] = useState(values);
    // Compared by content and position, not by identity: a fresh ['Monday'] after ['Monday'] keeps
    // the unreported choice, while ['a', 'b'] after ['b', 'a'] counts as new.
    const isNew =
      given.length !== values.length || values.some((value, at) => !compareValue(value, given[at]));
    // State set during render makes React render again at once, before the children. The next pass
    // finds given equal to values and stops there, which needs a compareValue that finds a value
    // equal to itself.
    if (isNew) {
      setGiven(values);
      setSelection(values);
    }
    const toggle = useCallback(
      (item: Item | undefined) => {
        if (!getIsSelectable(item)) return;
        const value = getValue(item);
        setSelection((before) => {
          // None clears everything, even what allowUnselect would keep.
          if (value === undefined) return none;
          // New values go to the end, so the reported order is that of the presses, not of the
          // list.
          if (!holds(before, value)) return [...before, value];
          // Only values that came from the caller are locked; one added since can be taken out
          // again. Returning the same array leaves the state unchanged.
          if (!allowUnselect && holds(given, value)) return before;
          return before.filter((other) => !compareValue(other, value));
        });
      },
      [given, allowUnselect],
    );
    // The pass that finds new values still holds the old selection, so it returns the values
    // themselves.
    return [isNew ? values : selection, toggle] as const;
  }

  function MultiSelectField({
    title,
    values = none,
    onSelect = nothing,
    allowUnselect = true,
    render = drawNothing,
    renderOptionItem = defaultRenderItem,
    ...options
  }: MultiSelectProps<Item, Value>) {
    // Held here and not in the page's body, which is gone after closing. This is why a cancelled
    // choice is still there at the next opening.
    const [selection, toggle] = useSelection(values, allowUnselect);
    const renderItem = (item: Item | undefined) => {
      // None is not looked up in the selection: it is checked exactly when the selection is empty.
      const value = getValue(item);
      return (
        <SelectItem
          item={item}
          isSelected={item === undefined ? selection.length === 0 : holds(selection, value)}
          isRemovable={allowUnselect || !holds(values, value)}
          renderOptionItem={renderOptionItem}
          onPress={toggle}
        />
      );
    };
    return (
      <Nork__Form_Modal
        title={title}
        renderInputRow={render}
        renderBody={() => <OptionsBody {...options} renderItem={renderItem} />}
        headerRight={(close) => (
          <Nork__UI_Button.DoneButton
            onPress={() => {
              // Reports an unchanged choice as well. Cancel, the modal's default headerLeft, is
              // only given close.
              onSelect(selection);
              close();
            }}
          />
        )}
      />
    );
  }
  const MultiSelect = Object.assign(MultiSelectField, { SelectItem });

  return { makeOptionalData, defaultRenderItem, renderNote, OptionsBody, SingleSelect, MultiSelect };
}

const styles = StyleSheet.create({ fixed: { opacity: 0.5 } });

type DefaultOption<Value = unknown> = { label: string; value: Value };

const DefaultSelectable: Selectable<DefaultOption, unknown> = {
  getLabel: (item) => (item ? item.label : t('none')),
  // An option whose own value is undefined cannot be told from none: pressing it in a MultiSelect
  // clears the choice.
  getValue: (item) => item?.value,
  getIsSelectable: () => true,
  compareValue: isEqual,
};

/**
 * Make fixes its types once, here to unknown. The cast below gives each use its own Value, so
 * onSelect is typed after the data; nothing changes at run time.
 */
type OfOptions = ReturnType<typeof Make<DefaultOption, unknown>>;

/** For plain labels and values: `data={[{ label: t('low'), value: 'LOW' }, …]}`. */
const DefaultSelectField = Make(DefaultSelectable) as Omit<OfOptions, 'SingleSelect' | 'MultiSelect'> & {
  SingleSelect: <Value>(props: SingleSelectProps<DefaultOption<Value>, Value>) => ReactNode;
  MultiSelect: (<Value>(props: MultiSelectProps<DefaultOption<Value>, Value>) => ReactNode) &
    Pick<OfOptions['MultiSelect'], 'SelectItem'>;
};

export const Nork__Form_SelectField = { Make, DefaultSelectable, DefaultSelectField, Styles };
