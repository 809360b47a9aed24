/*
 * Loads the positions of a picker, shows them in titled sections and filters them by the text
 * typed above. The same text is the name of a new position: when no listed one bears it and the
 * policy allows it, a button appears that creates it with the colour drawn beside the field. A
 * successful creation goes to the caller, empties the field and draws the next colour. How a
 * position looks and what a press on it does is left to the caller's render function, for which a
 * ready row is exported.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { PositionColorButton } from '#/form/fields/PositionColorButton';
import { TextField } from '#/form/fields/TextField';
import { SelectRow } from '#/form/pickers/SelectRow';
import type { Group, GroupSearchPayload } from '#/graphql/fragments/groups.generated';
import { CreateGroupsNorkMutation, GroupsNorkQuery } from '#/graphql/SharedOperations';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { KeyboardSpacer } from '#/ui/keyboard/KeyboardSpacer';
import { List } from '#/ui/lists/List';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { color: drawColor } = SharedUtils.Fun;

/** Keyboards add it to a suggested word. It would hide that very position, and offer to add it a second time. */
const blankAfterWord = /(?<=\S)\s+$/;

const discSize = 24;
/**
 * The margin, the disc and the gap after it add up to where the name starts, so the separator
 * lines up with the text and not with the disc. A change to the row's layout has to be made here
 * too.
 */
const separatorMarginLeft = GridMetrics.marginSize + discSize + Spacing.s3;

function SectionHeader({ header }: { header: string }) {
  const { gray6 } = Theme.useColors();
  return (
    <GridLayout.Row style={[styles.sectionHeader, { backgroundColor: gray6 }]}>
      <Nork__UI_Text.Footnote color="secondaryLabel" accessibilityRole="header">
        {header.toUpperCase()}
      </Nork__UI_Text.Footnote>
    </GridLayout.Row>
  );
}

type ItemProps = {
  /** Without one the row stands for no position. */
  group?: Group;
  onPress: () => void;
  selected?: boolean;
  /**
   * Radio where one position is chosen, checkbox where several can be.
   */
  role?: 'radio' | 'checkbox';
};

/**
 * Without a group the row reads "All" and carries an icon on an indigo disc in place of the
 * position's own colour.
 */
function GroupItem({ group, onPress, selected = false, role = 'radio' }: ItemProps) {
  const { indigo } = Theme.useColors();
  return (
    <SelectRow role={role} isChecked={selected} onPress={onPress}>
      <View style={styles.item}>
        <View style={[styles.disc, { backgroundColor: group ? group.color : indigo }]}>
          {!group && <Nork__UI_Icon.UserGroupsIcon width={16} height={8} fill="white" stroke="none" />}
        </View>
        <Nork__UI_Text.Body numberOfLines={2} style={NorkStyles.flex}>
          {group ? group.name : t('all')}
        </Nork__UI_Text.Body>
      </View>
    </SelectRow>
  );
}

/**
 * The order here is the order on the screen. The check by "satisfies" keeps the titles as literal
 * keys, which the translation call needs, while it allows a list to be null.
 */
const sectionsOf = ({ userGroups, workspaceGroups, seedGroups }: GroupSearchPayload) =>
  [
    { title: 'form.group_select.user_groups', data: userGroups },
    { title: 'form.group_select.team_groups', data: workspaceGroups },
    { title: 'form.group_select.recommended_groups', data: seedGroups },
  ] satisfies { title: PlainTextKey; data: Group[] | null }[];

/**
 * Finds the keyword anywhere in a name, whatever the case: "erv" finds "Server". An empty keyword
 * finds all. A null list counts as empty, and a section without a match is left out together with
 * its header.
 */
function search(groups: GroupSearchPayload, name: string) {
  const keyword = name.toLowerCase();
  return sectionsOf(groups).flatMap(({ title, data }) => {
    const found = data?.filter((group) => group.name.toLowerCase().includes(keyword)) ?? [];
    return found.length > 0 ? [{ title: t(title), data: found }] : [];
  });
}

type Props = {
  /** Also lists positions that businesses of this kind usually have. */
  showRecommended: boolean;
  /** Whose own positions come first. */
  userId?: string;
  /** Offers to search, and to add what wasn't found. */
  allowCreate?: boolean;
  /** Above the positions. */
  noneRow?: ReactNode;
  /**
   * Is called for a position in whichever section it stands, so the caller alone decides on
   * selection and presses.
   */
  renderItem: (group: Group) => ReactNode;
  /**
   * Gets what the server returned, so a picker can select the new position straight away.
   */
  onCreated?: (groups: readonly Group[]) => void;
};

/** The positions of a picker. What is typed above them searches them, and names a new one. */
function Positions({ showRecommended, userId, allowCreate = true, noneRow, renderItem, onCreated }: Props) {
  const [text, setText] = useState('');
  // The field keeps the text as typed, and just the search and the new name use the trimmed one:
  // "Server " becomes "Server". A text of nothing but blanks stays as it is, since the pattern
  // needs a letter or other sign before them.
  const name = text.replace(blankAfterWord, '');
  // The function itself is handed over, so React draws a first colour on mounting and keeps it
  // through later renders.
  const [color, setColor] = useState(drawColor);
  const [createGroup, creating] = CreateGroupsNorkMutation.use();
  const query = GroupsNorkQuery.use({ filter: { seed: showRecommended, userId } });
  const mayCreate = PolicyHooks.useNorkGroupPolicy()('create');
  const isFocused = useIsFocused();

  // The button learns of the first press too late for a quick second one.
  const isAdding = useRef(false);
  const add = async () => {
    if (isAdding.current) return;
    isAdding.current = true;
    await createGroup({
      variables: { input: { groupsInput: [{ name, color }] } },
      onCompleted: (created) => {
        // When nothing was created, the name and the colour stay in place for another try.
        if (!created) return;
        onCreated?.(created);
        // With the field empty the list is whole again, so the new position isn't hidden by its
        // own search. The fresh colour keeps the next one from simply inheriting this one.
        setText('');
        setColor(drawColor());
      },
    });
    isAdding.current = false;
  };

  function renderContent(groups: GroupSearchPayload) {
    const sections = search(groups, name);
    // Looking through the matches is enough, because a position of the same name also contains the
    // keyword and so is among them. Part of a name doesn't count as taken: "Serv" lists "Server"
    // and can still be added. The trim keeps a name of mere blanks from being offered.
    const isNew =
      name.trim() !== '' &&
      !sections.some(({ data }) => data.some((group) => group.name.toLowerCase() === name.toLowerCase()));
    return (
      <View style={NorkStyles.flex}>
        {allowCreate && (
          <>
            <Nork__UI_InfoGuidelineRow.Position />
            <GridLayout.Row style={styles.search}>
              <PositionColorButton
                color={color}
                onPress={() => setColor(drawColor())}
                showTooltip={isFocused}
              />
              <TextField
                value={text}
                onChangeText={setText}
                placeholder={t('new_position_placeholder')}
                accessibilityLabel={t('new_position_placeholder')}
                editable={!creating}
                style={styles.name}
              />
              {isNew && mayCreate && (
                <Nork__UI_Button.DoneButton
                  buttonType="add"
                  loading={creating}
                  onPress={add}
                  style={styles.add}
                />
              )}
            </GridLayout.Row>
            <Nork__UI_SeparatorLine marginLeft={0} />
          </>
        )}
        {noneRow}
        <List
          sections={sections.map((section) => ({ ...section, key: section.title }))}
          renderItem={(item) => renderItem(item)}
          renderSectionHeader={({ title }) => <SectionHeader header={title} />}
          separator={separatorMarginLeft}
          onRefresh={query.refetch}
        />
        <KeyboardSpacer />
      </View>
    );
  }
  // The text and the colour are state of this component and not of what the query view draws, so
  // they survive when it puts something else in place of the list.
  return <QueryView query={query}>{renderContent}</QueryView>;
}

const styles = StyleSheet.create({
  sectionHeader: { height: 44, alignItems: 'center' },
  item: { flexDirection: 'row', alignItems: 'center' },
  disc: {
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    marginRight: Spacing.s3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  search: { height: 64, alignItems: 'center' },
  name: { flex: 1, height: '100%', marginLeft: Spacing.s3 },
  add: { alignItems: 'flex-end', marginLeft: Spacing.s2 },
});

export const PositionList = Object.assign(Positions, { SectionHeader, GroupItem });
