/*
 * Draws one entry of a comment thread: the avatar at the left, then a title line with name and
 * age, and below it the text with its addresses made pressable. If the comment carries a list of
 * changes, an icon follows the text. With entries in the list the icon opens a card with a before
 * and after table, and with none it opens a small popover that says so. Whether the card is open
 * is the only state kept here; the rest comes from the comment. The title and the table row are
 * also attached to the exported component, together with their styles.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import type { Comment, CommentDataEntry as DataEntry } from '#/graphql/fragments/documents.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { ModalCard } from '#/ui/overlays/ModalCard';
import { Popover } from '#/ui/overlays/Popover';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { Nork__UI_RelativeTime } from '#/ui/text/Nork__UI_RelativeTime';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Body, Footnote, Headline, Title2 } = Nork__UI_Text;

const Styles = StyleSheet.create({
  row: { justifyContent: 'center', marginTop: Spacing.s5 },
  body: { flexDirection: 'row', alignItems: 'center', marginRight: GridMetrics.marginSize },
  // A very long word breaks, and doesn't widen the row.
  text: { flex: 1, minWidth: 0 },
  iconContainer: { marginLeft: Spacing.s1 },
  popableContent: { paddingHorizontal: Spacing.s2, paddingVertical: Spacing.s1 },
});

/**
 * The line has a fixed height of 24, and only the name has `flexShrink`, so that a long name gives
 * way before the time does. Both stand on one baseline although their type sizes differ.
 */
const titleStyles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    height: 24,
    marginBottom: Spacing.s1,
  },
  name: { flexShrink: 1 },
  footnote: { paddingLeft: Spacing.s2 },
  popableContainer: { alignItems: 'center', marginLeft: -Spacing.s1, width: 128 },
});

type TitleProps = { name: string; time: Date };

/**
 * Expects a name that is already shortened. `numberOfLines` still cuts it where the row is too
 * narrow for even that.
 */
function CommentTitle({ name, time }: TitleProps) {
  return (
    <View style={titleStyles.container}>
      <Headline numberOfLines={1} style={titleStyles.name}>
        {name}
      </Headline>
      <Nork__UI_RelativeTime
        time={time}
        style={titleStyles.footnote}
        popableStyle={titleStyles.popableContainer}
      />
    </View>
  );
}

/**
 * What the two spacers leave is shared 2 to 3 to 3: of 320 points the field gets 80 and each value
 * 120.
 */
const entryStyles = StyleSheet.create({
  container: { alignItems: 'center', paddingVertical: Spacing.s3 },
  field: { flex: 2 },
  value: { flex: 3 },
  spacer: { width: Spacing.s4 },
});

type ColumnsProps = { field?: ReactNode; before: ReactNode; after: ReactNode };

/**
 * Both the header and the entries go through here, which keeps their columns aligned. The header
 * passes no `field`, but the empty view still takes its share of the width; without it the titles
 * would slide to the left of their values.
 */
function Columns({ field, before, after }: ColumnsProps) {
  return (
    <GridLayout.Row fluid style={entryStyles.container}>
      <View style={entryStyles.field}>{field}</View>
      <View style={entryStyles.spacer} />
      <View style={entryStyles.value}>{before}</View>
      <View style={entryStyles.spacer} />
      <View style={entryStyles.value}>{after}</View>
    </GridLayout.Row>
  );
}

type DataEntryProps = { dataEntry: Pick<DataEntry, 'field' | 'before' | 'after'> };

/**
 * Wraps the three plain strings in body text, since `Columns` takes ready nodes and sets no type
 * of its own.
 */
function CommentDataEntry({ dataEntry: { field, before, after } }: DataEntryProps) {
  return <Columns field={<Body>{field}</Body>} before={<Body>{before}</Body>} after={<Body>{after}</Body>} />;
}

/**
 * Capitals are made here and not in the translations, so "Before" shows as "BEFORE".
 */
const columnTitle = (text: string) => <Footnote color="secondaryLabel">{text.toUpperCase()}</Footnote>;

/**
 * One element, made when the module loads and used by both triggers, so an empty and a filled list
 * look the same until pressed.
 */
const icon = <Nork__UI_Icon.InformationIcon fill="tertiaryLabel" stroke="none" width={20} height={20} />;

/** Opens the table of what was changed. */
function Changes({ data }: { data: readonly DataEntry[] }) {
  // Stands before the early return because hooks must run in the same order on each render, even
  // if `data` goes from empty to filled.
  const [isShown, setShown] = useState(false);
  // An empty list is not the same as null: for null the caller doesn't draw this component at all.
  if (data.length === 0) {
    return (
      <Popover
        triggerStyle={Styles.iconContainer}
        accessibilityLabel={t('no_changes')}
        content={
          <View style={Styles.popableContent}>
            <Footnote color="white">{t('no_changes')}</Footnote>
          </View>
        }
      >
        {icon}
      </Popover>
    );
  }
  // The card is mounted along with its trigger and told by `isShown` whether to show, so that
  // closing it is a change of state and not a removal from the tree.
  return (
    <>
      <Nork__UI_TouchableContainer
        borderless
        accessibilityLabel={t('details')}
        onPress={() => setShown(true)}
        style={Styles.iconContainer}
      >
        {icon}
      </Nork__UI_TouchableContainer>
      <ModalCard isShown={isShown} close={() => setShown(false)}>
        <Title2 accessibilityRole="header" style={[NorkStyles.textCenter, { marginBottom: Spacing.s4 }]}>
          {t('details')}
        </Title2>
        <Columns before={columnTitle(t('before'))} after={columnTitle(t('after'))} />
        <Nork__UI_TableView.Section separatorMarginLeft={0} showFooterSeparator={false}>
          {data.map((entry, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a field may be named twice, and the list never changes
            <CommentDataEntry key={index} dataEntry={entry} />
          ))}
        </Nork__UI_TableView.Section>
      </ModalCard>
    </>
  );
}

/**
 * Only a first letter from a to z changes: "changed" becomes "Changed", while "élan", a leading
 * digit and an empty text stay as they are.
 */
const withCapital = (text: string) => text.replace(/^[a-z]/, (letter) => letter.toUpperCase());

type Props = { comment: Pick<Comment, 'author' | 'content' | 'createdAt' | 'systemGenerated' | 'data'> };

/** One entry of a thread, written by a person or, to record a change, by the system. */
function CommentEntry({ comment: { author, content, createdAt, systemGenerated, data } }: Props) {
  // The name is cut to 24 characters before it reaches the title. `AutoLink` gets `Text` as its
  // container and no style, so it nests in `Body` and inherits its size and its colour, which is
  // the paler one for entries of the system. Drawing it as a block of its own would lose both.
  return (
    <Nork__UI_RowItem
      hasSeparator={false}
      style={Styles.row}
      renderLeftIcon={() => (
        <Nork__UI_AvatarCircle imageUrl={author.avatarUrl} size={50} name={author.name} />
      )}
      renderBody={() => (
        <>
          <CommentTitle name={SharedUtils.StringEx.truncate(author.name, 24)} time={createdAt} />
          <View style={Styles.body}>
            <Body color={systemGenerated ? 'secondaryLabel' : 'label'} style={Styles.text}>
              <AutoLinkText.AutoLink component={Text} text={withCapital(content)} />
            </Body>
            {data && <Changes data={data} />}
          </View>
        </>
      )}
    />
  );
}

/**
 * `Object.assign` adds these to the functions themselves, so the component used inside this module
 * and the exported one are the same.
 */
export const Nork__UI_Comment = Object.assign(CommentEntry, {
  Styles,
  CommentTitle: Object.assign(CommentTitle, { styles: titleStyles }),
  CommentDataEntry: Object.assign(CommentDataEntry, { styles: entryStyles }),
});
