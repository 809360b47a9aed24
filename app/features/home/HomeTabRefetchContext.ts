import { createContext } from 'react';

type Value = {
  /** When the home last refetched its data, or first showed. */
  lastRefetchDataAt?: Date;
  setLastRefetchDataAt: (date: Date) => void;
};

const defaultContext: Value = { setLastRefetchDataAt: () => {} };
const context = createContext(defaultContext);

export const HomeTabRefetchContext = { context, defaultContext, Provider: context.Provider };
