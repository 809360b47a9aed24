import type { Audience } from '#/features/message_boards/forms/AudienceChoice';
import { Form } from '#/form/engine/Form';
import type { MessageBoardCategory } from '#/graphql/fragments/boards.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

/** What the new and the edit form have in common. */
export type PostFields = {
  category: MessageBoardCategory | undefined;
  title: string;
  /** The rich-text document. While it is absent, no body is sent. */
  blocks: unknown;
  acknowledgementRequired: boolean;
};

const rules = {
  category: undefined,
  title: ({ title }: PostFields) => Form.Validation.String.nonEmpty(title, t('title')),
  blocks: undefined,
  notifyUsers: undefined,
  acknowledgementRequired: undefined,
};

export const MessageBoardPostForm = Form.Make<PostFields & { notifyUsers: Audience<'none'> }>()(rules);

export const EditMessageBoardPostForm = Form.Make<PostFields & { notifyUsers: readonly User[] }>()(rules);
