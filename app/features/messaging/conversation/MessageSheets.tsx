/*
 * Shows the details of one message in bottom sheets: who reacted with what, who has read it, and
 * what a deleted message said. The three exported sheets share one frame, `Sheet`, which sets the
 * height and the title, and they pass `isOpen` and `close` through to it. Their content comes from
 * the message and the readers handed in; nothing is loaded here. The reactions are grouped anew at
 * each render, so the tabs follow changes to the message while the sheet is open.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { groupReactions } from '#/features/messaging/conversation/Reactions';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Pager } from '#/ui/controls/Pager';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { List } from '#/ui/lists/List';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote, Headline, Title2 } = Nork__UI_Text;
/**
 * Read once, when the module loads. The sizes worked out from them below stay the same from then
 * on.
 */
const { currentScreenHeight, currentScreenWidth, marginSize } = GridMetrics;
/**
 * Three quarters of the screen: 600 on a screen 800 high. It is both the only snap point and the
 * height of the content, so the two must change together.
 */
const contentHeight = 0.75 * currentScreenHeight;

type SheetProps = { message: ChatMessage; isOpen: boolean; close: () => void };

/**
 * The frame of all three sheets. The bottom inset is taken off the content's height, so that the
 * end of a list stays above it: of a height of 600 with an inset of 34, 566 is left.
 */
function Sheet({
  title,
  children,
  ...props
}: Omit<SheetProps, 'message'> & { title: string; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Nork__UI_BottomSheet
      {...props}
      snapPoints={[contentHeight]}
      contentHeight={contentHeight}
      rowPadding={false}
      // The lists inside scroll.
      enableContentPanningGesture={false}
      renderHeader={() => (
        <Headline accessibilityRole="header" style={NorkStyles.textCenter}>
          {title}
        </Headline>
      )}
      renderContent={(height) => <View style={{ height: height - bottom }}>{children}</View>}
    />
  );
}

function Card({ children }: { children: ReactNode }) {
  return <View style={[styles.card, { borderColor: Theme.useColors().separator }]}>{children}</View>;
}

/**
 * Stands outside the components, so the lists get the same function at each render.
 */
const renderUser = ({ name, avatarUrl }: User) => (
  <Nork__UI_UserRow name={name} avatarUrl={avatarUrl} showAccessory={false} />
);

/**
 * Tabs and pager are two views of the same `shown` emoji: a press on a tab and a swipe both set
 * it, and `index` is worked out from it. `emoji` only chooses the tab to begin with; a later
 * change of it has no effect while this stays mounted.
 */
function MessageReactionsTabView({ message, emoji: first }: { message: ChatMessage; emoji: string }) {
  const { indigo, separator } = Theme.useColors();
  const groups = groupReactions(message.chatReactions);
  // By its emoji, since groups come and go while the sheet is open.
  const [shown, setShown] = useState<string | undefined>(first);
  // `findIndex` gives -1 when the shown emoji has no group any more, and the first tab takes over.
  // With 👍 and ❤️ and ❤️ shown, the index is 1; once the last ❤️ is withdrawn it goes from -1 to
  // 0. Without any groups it is 0 too, hence the `?.` and the empty list at `groups[place]`.
  const index = Math.max(
    0,
    groups.findIndex(({ emoji }) => emoji === shown),
  );
  return (
    <>
      <View role="tablist" style={[styles.tabs, { borderColor: separator }]}>
        {groups.map(({ emoji, reactions }, place) => (
          <Nork__UI_TouchableContainer
            key={emoji}
            accessibilityRole="tab"
            accessibilityState={{ selected: place === index }}
            onPress={() => setShown(emoji)}
            style={[styles.tab, { borderColor: place === index ? indigo : 'transparent' }]}
          >
            <Body color={place === index ? 'indigo' : 'secondaryLabel'} style={styles.tabTitle}>
              {`${emoji} ${reactions.length}`}
            </Body>
          </Nork__UI_TouchableContainer>
        ))}
      </View>
      <Pager
        keys={groups.map(({ emoji }) => emoji)}
        index={index}
        onIndexChange={(place) => setShown(groups[place]?.emoji)}
        renderPage={(place) => (
          <List items={groups[place]?.reactions.map(({ user }) => user) ?? []} renderItem={renderUser} />
        )}
      />
    </>
  );
}

export function MessageReactionsModal({ message, emoji, ...sheet }: SheetProps & { emoji: string }) {
  return (
    <Sheet {...sheet} title={t('reactions')}>
      <MessageReactionsTabView message={message} emoji={emoji} />
    </Sheet>
  );
}

/**
 * Takes the place of the rows when `readers` is empty. The picture is twice as wide as high: 200
 * by 100 on a screen 400 wide.
 */
function NoReaders() {
  return (
    <View style={styles.empty}>
      <Illustrations.ReadReceipts width={0.5 * currentScreenWidth} height={0.25 * currentScreenWidth} />
      <Title2 style={NorkStyles.textCenter}>{t('no_data')}</Title2>
      <Body color="secondaryLabel" style={NorkStyles.textCenter}>
        {t('messages_screen.empty_read_receipts')}
      </Body>
    </View>
  );
}

/**
 * The message itself is the list's header, so it scrolls away with the readers. A deleted one
 * shows its notice in the paler colour.
 */
export function MessageReadReceiptsModal({
  message,
  readers,
  ...sheet
}: SheetProps & { readers: readonly User[] }) {
  return (
    <Sheet {...sheet} title={`${t('seen_by')} ${readers.length}`}>
      <List
        items={readers}
        renderItem={renderUser}
        empty={<NoReaders />}
        header={
          <Card>
            <View style={NorkStyles.flex}>
              <Headline>{message.user.name}</Headline>
              <Body color={message.deletedAt ? 'secondaryLabel' : 'label'}>{message.message}</Body>
            </View>
          </Card>
        }
      />
    </Sheet>
  );
}

/** What the owner sees of a deleted message: the notice, then the text as it was sent. */
export function MessageHistoryModal({ message, ...sheet }: SheetProps) {
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const { name, avatarUrl } = message.user;
  // The colours differ between the two entries, which lets them serve as React keys below. `as
  // const` keeps them as literal types instead of plain strings. The notice bears the time of
  // deletion, the text the time of sending.
  const entries = [
    { text: message.message, time: message.deletedAt ?? new Date(), color: 'secondaryLabel' },
    { text: message.deletedMessage, time: message.createdAt, color: 'label' },
  ] as const;
  return (
    <Sheet {...sheet} title={t('messages_screen.edit_history')}>
      <InnerScrollView showsVerticalScrollIndicator={false}>
        {entries.map(({ text, time, color }) => (
          <Card key={color}>
            <Nork__UI_AvatarCircle imageUrl={avatarUrl} name={name} size={40} />
            <View style={NorkStyles.flex}>
              <Headline>{name}</Headline>
              <Body color={color}>{text}</Body>
              <Footnote color="secondaryLabel">{`${DateFormat.formatDate(time)} ${formatTime(time)}`}</Footnote>
            </View>
          </Card>
        ))}
      </InnerScrollView>
    </Sheet>
  );
}

/**
 * Each tab has a bottom border of 2, transparent unless it is selected, so that a change of tab
 * shifts nothing.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacing.s3,
    marginHorizontal: marginSize,
    marginTop: Spacing.s4,
    padding: Spacing.s3,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
  },
  tabs: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth },
  tab: { ...NorkStyles.center, flex: 1, height: 48, borderBottomWidth: 2 },
  tabTitle: { fontSize: 18, fontWeight: 'bold' },
  empty: { ...NorkStyles.center, flex: 1, gap: Spacing.s3, padding: marginSize },
});
