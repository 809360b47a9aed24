/*
 * Checks that the provider draws its children in the language of the store and mounts them anew
 * when that language changes, while what stands outside it lives on. One part is placed outside
 * the provider and one inside; both note their mounting in a shared list, which is compared at the
 * end.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CalendarLocales } from '#/i18n/CalendarLocales';
import { setLanguage, t } from '#/i18n/I18n';
import { I18nContextProvider } from '#/i18n/I18nContextProvider';

const { store } = AppStoreSetup;
/**
 * Gets one entry per mount, not per render, as the effect below depends only on the name.
 */
const opened: string[] = [];

function Part({ name }: { name: string }) {
  useEffect(() => void opened.push(name), [name]);
  return <Text>{`${name}: ${t('yesterday')}, ${CalendarLocales.current().today}`}</Text>;
}

test('draws in the saved language, and builds only what is below it anew when that changes', () => {
  // Must come before the reset to English: the store then says French while the texts are still
  // English, and the provider has to bring them into line.
  store.dispatch(AppAction.Session.SetLanguage('fr'));
  setLanguage('en'); // as in a new process, before the saved session is drawn
  render(
    <AppStore.Provider store={store}>
      <Part name="cache" />
      <I18nContextProvider>
        <Part name="screen" />
      </I18nContextProvider>
    </AppStore.Provider>,
  );
  // Both sources are read, the texts and the calendar names, since each looks up the language by
  // itself.
  screen.getByText("screen: Hier, Aujourd'hui");

  act(() => store.dispatch(AppAction.Session.SetLanguage('de')));
  screen.getByText('screen: Gestern, Heute');
  // The outer part was mounted once. The inner one was mounted twice, because the language is the
  // key of the view around it.
  expect(opened).toEqual(['cache', 'screen', 'screen']);
});
