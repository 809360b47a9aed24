import type { ChatChannel } from '#/graphql/fragments/chat.generated';
import { t } from '#/i18n/I18n';

/** As lists and headers show it: an archived channel says so, since nobody can write there any more. */
export const channelName = ({ displayName, archivedAt }: Pick<ChatChannel, 'displayName' | 'archivedAt'>) =>
  archivedAt ? `${displayName} (${t('archived')})` : displayName;
