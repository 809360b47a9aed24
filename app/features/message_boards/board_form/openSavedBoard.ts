/*
 * Navigates to a board's page, passing the name along with the id.
 */
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';

export const openSavedBoard = ({ id, name }: { id: string; name: string }) =>
  navigate('MESSAGE_BOARD_SCREEN', {
    headerBackTitle: t('inbox'),
    messageBoardName: name,
    messageBoardId: id,
  });
