import { SharedUtils } from '#/core/SharedUtils';
import { Birthday } from '#/features/people/Birthday';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

type Options = {
  isMe: boolean;
  /** Whether to say that something of the profile is missing. */
  warns?: boolean;
  longestName?: number;
  today?: Date;
};

/** A name, with what there is to know about the person: "Ann (You) 🎂". */
export const personCaption = (
  { name, dataState, birthday }: Pick<User, 'name' | 'dataState' | 'birthday'>,
  { isMe, warns = true, longestName = Number.POSITIVE_INFINITY, today }: Options,
): string =>
  [
    SharedUtils.StringEx.truncate(name, longestName),
    isMe && `(${t('you')})`,
    warns && dataState !== 'COMPLETE' && '⚠️',
    Birthday.isToday(birthday, today) && '🎂',
  ]
    .filter(Boolean)
    .join(' ');
