/*
 * Shows the chats and the message boards as two tabs, or the chats alone where the workspace has
 * no boards. The selected index is the state that ties the tabs together: it picks the header's
 * button, and it is set both by the tab view and by the introduction, whose button leads to the
 * boards. The marks on the tabs come from unread counts that are read from the cache first.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { SharedUtils } from '#/core/SharedUtils';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { Nork__InboxScreen_Chats } from '#/features/messaging/inbox/Nork__InboxScreen_Chats';
import { Nork__InboxScreen_MessageBoards } from '#/features/messaging/inbox/Nork__InboxScreen_MessageBoards';
import { chatsAmong, unreadMessages } from '#/features/messaging/unreadMessages';
import { useUnviewedPosts } from '#/features/messaging/useUnviewedPosts';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { TabViewBinding } from '#/ui/controls/TabViewBinding';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';

/**
 * Positions in `routes` and in the unread counts; all three must keep the same order.
 */
const [chatsTab, boardsTab] = [0, 1];

const NewChatButton = () => (
  <Nork__UI_Button.PlusButton onPress={() => navigate('SELECT_CHANNEL_SCREEN', {})} />
);

function NewBoardButton() {
  // There is no board yet to ask about, hence undefined. Without the permission the header's right
  // side stays empty.
  const can = PolicyHooks.useNorkMessageBoardPolicy(undefined);
  return can('create') && <Nork__UI_Button.PlusButton onPress={() => navigate('NEW_MESSAGE_BOARD_SCREEN')} />;
}

const viewedMessageBoardInstructionSelector = (state: AppStoreState) =>
  state.walkthrough.viewedMessageBoardInstruction;

/** Tells owners and schedule managers, once, what boards are for. */
function BoardsIntroduction({ onShowBoards }: { onShowBoards: () => void }) {
  const dispatch = AppStore.useDispatch();
  const isViewed = AppStore.useSelector(viewedMessageBoardInstructionSelector);
  const isOwner = CurrentUserHooks.useIsOwner();
  const isManager = CurrentUserHooks.useIsScheduleManager();
  // The focus hook stands first so that it runs at every render; behind another condition it could
  // be skipped.
  const isDue = useIsFocused() && (isOwner || isManager) && !isViewed;
  const [isVisible, setVisible] = useState(false);
  // Leaving the screen within the second clears the timer, and the next visit starts it afresh.
  // Once visible, the introduction stays until its button is pressed.
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => setVisible(true), 1000);
    return () => clearTimeout(timer);
  }, [isDue]);

  return (
    <Nork__UI_InfoModal
      isVisible={isVisible}
      title={t('walkthrough.message_board.instruction.title')}
      body={t('walkthrough.message_board.instruction.body')}
      buttonText={t('walkthrough.message_board.instruction.button')}
      onButtonPressed={() => {
        // Marking it as viewed only stops the timer from starting again, so it has to be hidden
        // here as well.
        setVisible(false);
        dispatch(AppAction.Walkthrough.MarkMessageBoardInstructionViewed());
        onShowBoards();
      }}
    />
  );
}

/** The tab's icon loads both counts, and keeps them up to date. */
function useUnreadTabs(): number[] {
  const cached = { fetchPolicy: 'cache-first' } as const;
  const members = ChannelMembersOperations.ChannelsMembersNorkQuery.use({}, cached).item;
  // Ordered by tab index: counts of 3 and 0 mark only tab 0, the chats.
  const counts = [unreadMessages(chatsAmong(members)), useUnviewedPosts(cached).count];
  return [chatsTab, boardsTab].filter((tab) => counts[tab] !== 0);
}

function ChatsAndMessageBoards() {
  const [index, setIndex] = useState(chatsTab);
  // Runs again with each change of the index, so the plus button creates what the visible tab
  // lists.
  useHeader({ right: index === chatsTab ? <NewChatButton /> : <NewBoardButton /> });
  const routes = [
    { key: 'chats', title: t('chats') },
    { key: 'message_boards', title: SharedUtils.StringEx.toTitleCase(t('message_board_plural')) },
  ];
  return (
    <>
      <TabViewBinding.NorkTabView
        lazy_
        routes={routes}
        navigationState={{ index, routes }}
        onTabIndexChange={setIndex}
        markedIndexes={useUnreadTabs()}
        renderScene={({ route }) =>
          route.key === 'message_boards' ? <Nork__InboxScreen_MessageBoards /> : <Nork__InboxScreen_Chats />
        }
      />
      <BoardsIntroduction onShowBoards={() => setIndex(boardsTab)} />
    </>
  );
}

/**
 * A component of its own, so that neither layout calls its hooks under a condition.
 */
function ChatsOnly() {
  useHeader({ right: <NewChatButton /> });
  return <Nork__InboxScreen_Chats />;
}

export function Nork__InboxScreen() {
  // Any value other than 'ENABLED' leaves the chats alone. If it changes while the screen is open,
  // the other layout mounts anew and the selected tab is forgotten.
  const hasBoards = CurrentWorkspaceHooks.useFeatureEnabled('MESSAGE_BOARD') === 'ENABLED';
  return hasBoards ? <ChatsAndMessageBoards /> : <ChatsOnly />;
}
