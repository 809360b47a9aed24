import { t } from '#/i18n/I18n';

/** Breaks are numbered as soon as there are several. */
export const breakLabel = (index: number, count: number) =>
  count === 1 ? t('unpaid_break') : `${t('unpaid_break')} ${index + 1}`;
