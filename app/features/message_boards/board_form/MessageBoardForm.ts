/*
 * Defines the forms for a new and for an edited board, which share three fields and their rules
 * but differ in how people are put on the board.
 */
import type { Member } from '#/features/message_boards/board_form/BoardMembers';
import type { Audience } from '#/features/message_boards/forms/AudienceChoice';
import { Form } from '#/form/engine/Form';
import { t } from '#/i18n/I18n';

/** What the new and the edit form have in common. */
export type BoardFields = { name: string; description: string; sharedWithNewHires: boolean };

const rules = {
  name: ({ name }: BoardFields) => Form.Validation.String.nonEmpty(name, t('name')),
  description: undefined,
  sharedWithNewHires: undefined,
};

/**
 * A new board takes an audience choice, whereas an edited one takes the list of members with their
 * roles.
 */
export const MessageBoardForm = Form.Make<BoardFields & { userAccess: Audience<'onlyMe'> }>()({
  ...rules,
  userAccess: undefined,
});

export const EditMessageBoardForm = Form.Make<BoardFields & { members: readonly Member[] }>()({
  ...rules,
  members: undefined,
});
