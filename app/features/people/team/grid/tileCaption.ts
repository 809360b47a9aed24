import { Birthday } from '#/features/people/Birthday';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

const longestName = 28;

/** The name on a tile, with what there is to know about the person. */
export function tileCaption(
  user: Pick<User, 'name' | 'dataState' | 'birthday'>,
  isMe: boolean,
  today: Date,
): string {
  const letters = [...user.name];
  return [
    letters.length > longestName ? `${letters.slice(0, longestName - 3).join('')}...` : user.name,
    isMe && `(${t('you')})`,
    user.dataState !== 'COMPLETE' && '⚠️',
    Birthday.isToday(user.birthday, today) && '🎂',
  ]
    .filter(Boolean)
    .join(' ');
}
