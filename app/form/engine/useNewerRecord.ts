import { useEffect, useRef } from 'react';
import type { AnyForm } from '#/form/engine/useClosingForm';

/**
 * For a form that opens on a cached record: it takes up a newer one while it is untouched, so as not to undo somebody's
 * change. Its `initialInput` has to follow the record.
 */
export function useNewerRecord(form: AnyForm, { updatedAt }: { updatedAt: Date }): void {
  const version = useRef(+updatedAt);
  useEffect(() => {
    if (version.current === +updatedAt) return;
    version.current = +updatedAt;
    if (form.status.kind === 'Editing' && !form.dirty()) form.reset();
  });
}
