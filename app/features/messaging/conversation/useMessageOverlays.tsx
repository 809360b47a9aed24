/*
 * Keeps two pieces of state, the open menu and the current sheet, and returns the openers that set
 * them along with one element that draws both. Each state holds a message id, not the message: the
 * message is looked up in the current list at every render, so an edit shows at once, and an
 * overlay whose message has left the list draws nothing. The menu opens unmeasured and gets its
 * place from placeMenu.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import { MessageMenu } from '#/features/messaging/conversation/MessageMenu';
import {
  MessageHistoryModal,
  MessageReactionsModal,
  MessageReadReceiptsModal,
} from '#/features/messaging/conversation/MessageSheets';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { Measurable } from '#/ui/controls/PlainButton';
import { PopoverMenu } from '#/ui/overlays/PopoverMenu';

export type OverlayOpeners = {
  openMenu: (messageId: string, bubble: Measurable | null) => void;
  openReactions: (messageId: string, emoji: string) => void;
};

/**
 * A closed sheet keeps its message and kind, so its modal stays mounted with isOpen false.
 */
type Sheet = { messageId: string; state: 'waiting' | 'open' | 'closed' } & (
  | { kind: 'reactions'; emoji: string }
  | { kind: 'readers'; readers: readonly User[] }
  | { kind: 'history' }
);

/**
 * In milliseconds. Only the readers' sheet waits; the other kinds open at once.
 */
const readersDelay = 1000;

/** One menu and one sheet for the whole conversation, so that its rows stay light. */
export function useMessageOverlays(messages: readonly ChatMessage[]) {
  const [menu, setMenu] = useState<{ messageId: string; anchor: LayoutRectangle }>();
  const [sheet, setSheet] = useState<Sheet>();

  // Any change of the sheet within the delay clears the timer, so a waiting sheet cannot come up
  // over a newer one.
  useEffect(() => {
    if (sheet?.state !== 'waiting') return;
    const timer = setTimeout(() => setSheet({ ...sheet, state: 'open' }), readersDelay);
    return () => clearTimeout(timer);
  }, [sheet]);

  const pressed = useRef<Measurable>(null);
  // The measurement arrives later. If the menu was closed meanwhile, `open` is undefined and stays
  // so, instead of the menu coming back.
  const placeMenu = useCallback(() => {
    pressed.current?.measureInWindow((x, y, width, height) =>
      setMenu((open) => open && { ...open, anchor: { x, y, width, height } }),
    );
  }, []);

  const openers = useMemo<OverlayOpeners>(
    () => ({
      openMenu(messageId, bubble) {
        // This also cancels a sheet that is still waiting.
        setSheet(undefined);
        setMenu({ messageId, anchor: PopoverMenu.unmeasured });
        // Must be set before placeMenu, which measures whatever was pressed last. Without a bubble
        // the menu stays unmeasured.
        pressed.current = bubble;
        placeMenu();
      },
      openReactions: (messageId, emoji) => setSheet({ messageId, state: 'open', kind: 'reactions', emoji }),
    }),
    [placeMenu],
  );

  const find = (messageId: string) => messages.find(({ id }) => id === messageId);

  function renderMenu() {
    const message = menu && find(menu.messageId);
    if (!message) return null;
    const messageId = message.id;
    return (
      <PopoverMenu anchor={menu.anchor} onClose={() => setMenu(undefined)}>
        <MessageMenu
          message={message}
          onShowReaders={(readers) => setSheet({ messageId, state: 'waiting', kind: 'readers', readers })}
          onShowHistory={() => setSheet({ messageId, state: 'open', kind: 'history' })}
        />
      </PopoverMenu>
    );
  }

  function renderSheet() {
    const message = sheet && find(sheet.messageId);
    if (!message) return null;
    const close = () => setSheet((now) => now && { ...now, state: 'closed' });
    const props = { message, isOpen: sheet.state === 'open', close };
    if (sheet.kind === 'reactions') return <MessageReactionsModal {...props} emoji={sheet.emoji} />;
    if (sheet.kind === 'readers') return <MessageReadReceiptsModal {...props} readers={sheet.readers} />;
    return <MessageHistoryModal {...props} />;
  }

  return {
    openers,
    /** For whenever the list is laid out: the menu takes the focus, so the composer closes under it. */
    placeMenu,
    menuMessageId: menu?.messageId,
    element: (
      <>
        {renderMenu()}
        {renderSheet()}
      </>
    ),
  };
}
