import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { LocalStorage } from '#/core/store/LocalStorage';
import { StorePersistence } from '#/core/store/StorePersistence';
import { crashReports } from '#/platform/crashReports';
import { Rehydration, type SavedState } from '#/shell/Rehydration';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Theme } from '#/ui/theme/Theme';

const { AppStore, defaultState, store } = AppStoreSetup;

/** What shows until the application knows what it was doing. */
function LoadingSpinner() {
  return (
    <View style={styles.spinner}>
      <Nork__UI_LoadingSpinner color={Theme.privateColors.white} />
    </View>
  );
}

async function rehydrate() {
  const saved = (await LocalStorage.AppState.get()) as SavedState;
  const { values, forget } = await LocalStorage.AppState.getRecovered();
  const dispatch = (state: SavedState) => {
    const merged = Rehydration.merge(defaultState, state);
    store.dispatch(AppAction.Rehydrate(Rehydration.withRecoveredQueue(merged, values as SavedState[])));
  };
  try {
    dispatch(saved);
  } catch (error) {
    console.log('exception', error);
    crashReports.report(error);
    // Signed out, but with everything that was never sent.
    dispatch({ apolloQueue: saved.apolloQueue });
  }
  if (values.length > 0 && (await StorePersistence.whenSaved())) await forget();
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
