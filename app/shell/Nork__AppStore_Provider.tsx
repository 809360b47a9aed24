import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { LocalStorage } from '#/core/store/LocalStorage';
import { crashReports } from '#/platform/crashReports';
import { Rehydration, type SavedState } from '#/shell/Rehydration';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Theme } from '#/ui/theme/Theme';

const { AppStore, defaultState, store } = AppStoreSetup;

/** Most starts are over sooner, or behind the picture with which the phone covers them. */
const spinnerDelay = 500;

/** What shows until the application knows what it was doing. */
function LoadingSpinner() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), spinnerDelay);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.spinner}>
      {isLate && <Nork__UI_LoadingSpinner color={Theme.privateColors.white} />}
    </View>
  );
}

async function rehydrate() {
  const saved = (await LocalStorage.AppState.get()) as SavedState;
  const dispatch = (state: SavedState) =>
    store.dispatch(AppAction.Rehydrate(Rehydration.merge(defaultState, state)));
  try {
    dispatch(saved);
  } catch (error) {
    console.log('exception', error);
    crashReports.report(error);
    // Signed out, but with everything that was never sent.
    dispatch({ apolloQueue: saved.apolloQueue });
  }
}

let rehydrated: Promise<void> | undefined;

/** Reads the saved state once for the life of the process, and then shows the application. */
function Provider({ children }: PropsWithChildren) {
  const [isRehydrated, setRehydrated] = useState(false);
  useEffect(() => {
    rehydrated ??= rehydrate().catch(crashReports.report);
    rehydrated.then(() => setRehydrated(true));
  }, []);
  if (!isRehydrated) return <LoadingSpinner />;
  return <AppStore.Provider store={store}>{children}</AppStore.Provider>;
}

const styles = StyleSheet.create({
  spinner: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.privateColors.indigo,
  },
});

export const Nork__AppStore_Provider = Object.assign(Provider, {
  LoadingSpinner,
  rehydrateSession: Rehydration.rehydrateSession,
});
