import { t } from '#/i18n/I18n';
import { ListFooter } from '#/ui/lists/ListFooter';

/** The error state of one section of a page: a line with a retry. It also retries when the connection is back. */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  return <ListFooter.Failed message={t('load_failed')} onRetry={onRetry} />;
}
