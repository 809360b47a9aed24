import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStore } from '#/core/store/AppStore';
import { currentLanguage, setLanguage } from '#/i18n/I18n';

/**
 * Builds everything below it anew when the language changes, so that every text is looked up again.
 * It therefore stands inside whatever must live on through that: the store, the GraphQL client with its restored
 * cache, and the sending of the offline queue.
 */
export function I18nContextProvider({ children }: PropsWithChildren) {
  const language = AppStore.useSelector((state) => state.session.language);
  // `SetLanguage` has switched the texts already; a language that came with the saved state has not.
  if (currentLanguage() !== language) setLanguage(language);
  return (
    <View key={language} style={styles.container}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
