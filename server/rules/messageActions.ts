import type { Context } from '#server/core';

/** Does what a button of a message asks for and gives the text that takes the message's place. */
type Action = (value: string, context: Context) => string;

const actions = new Map<string, Action>();

/**
 * The buttons that a notification may carry beside "navigate". An action checks rights by itself, refuses as any
 * change does, and does no harm when it runs twice.
 */
export function defineMessageAction(name: string, action: Action): void {
  actions.set(name, action);
}

export const findMessageAction = (name: string): Action | undefined => actions.get(name);
