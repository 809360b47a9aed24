import { type ReactNode, useMemo, useState } from 'react';
import { HomeTabRefetchContext } from '#/features/home/HomeTabRefetchContext';

/** Stands around the home tab's stack, so that the time of the last refetch outlasts a change of role. */
export function Nork__EnhancedHomeTab({ children }: { children?: ReactNode }) {
  const [lastRefetchDataAt, setLastRefetchDataAt] = useState<Date>();
  const value = useMemo(() => ({ lastRefetchDataAt, setLastRefetchDataAt }), [lastRefetchDataAt]);
  return <HomeTabRefetchContext.Provider value={value}>{children}</HomeTabRefetchContext.Provider>;
}
