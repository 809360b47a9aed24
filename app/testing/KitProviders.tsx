/*
 * Wraps an element in the safe area, store and gesture providers, so that components relying on
 * them can be rendered alone in tests.
 */
import type { PropsWithChildren } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';

/**
 * Fixed measures let the children render at once, without waiting for a native measurement.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 24, left: 0, right: 0, bottom: 0 },
};

/** What the kit needs around it: `render(element, { wrapper: KitProviders })`. */
export const KitProviders = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <AppStoreSetup.AppStore.Provider store={AppStoreSetup.store}>
      <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
    </AppStoreSetup.AppStore.Provider>
  </SafeAreaProvider>
);
