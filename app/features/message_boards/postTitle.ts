/*
 * Trims the title; one of spaces only gives the translated fallback.
 */
import { t } from '#/i18n/I18n';

export const postTitle = ({ title }: { title: string }) =>
  title.trim() || t('message_board_post_screen.no_title');
