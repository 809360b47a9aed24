/*
 * Renders the list of languages as a radio group and changes the language through the server. A
 * press asks for confirmation, the confirmed choice goes out as a user mutation, and its answer
 * updates the app store. The selected mark is read from that store, so it stays on the old
 * language until the answer has arrived.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { UpdateUserNorkMutation } from '#/features/people/UpdateUserNorkMutation';
import { ChoiceItem } from '#/features/user_settings/ChoiceItem';
import { Languages } from '#/features/user_settings/Languages';
import { t } from '#/i18n/I18n';
import type { LanguageCode } from '#/i18n/Language';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';

const { languageSelector } = Languages;

/**
 * Returns the function that sends a language and a flag that is true while the request runs. The
 * store is touched only in onCompleted, so a failed request leaves the language as it was.
 */
function useChangeLanguage() {
  const dispatch = AppStore.useDispatch();
  const { id: userId } = CurrentUserHooks.useCurrentUser();
  const [updateUser, loading] = UpdateUserNorkMutation.use();
  const change = (language: LanguageCode) =>
    updateUser({
      variables: { input: { userId, language } },
      onCompleted(profile) {
        // An answer without a profile counts as a failure: the person sees the default error and
        // neither dispatch below runs.
        if (!profile) return FlashMessage.showDefaultError();
        // Read when the answer arrives, not when the row was pressed, so the spread below keeps
        // whatever else changed in the session user in between.
        const { user } = AppStoreSetup.getAppState().session;
        if (user) dispatch(AppAction.Session.SetUser({ ...user, language }));
        // Stands outside the check for a user: the language is set even if the session holds no
        // user by now.
        dispatch(AppAction.Session.SetLanguage(language));
      },
    });
  return [change, loading] as const;
}

/** Where a person chooses the language of the texts. It counts once the server knows it too. */
function LanguageScreen() {
  const confirm = DeviceHooks.useConfirmation();
  const current = AppStore.useSelector(languageSelector);
  const [changeLanguage, loading] = useChangeLanguage();
  const choose = (language: LanguageCode) => {
    // Pressing the language already in use asks nothing and sends nothing.
    if (language === current) return;
    confirm({
      message: t('language_screen.change_language_confirmation'),
      confirmText: t('agree'),
      onConfirm: () => changeLanguage(language),
    });
  };
  return (
    <View accessibilityRole="radiogroup">
      {loading && <Nork__UI_LoadingSpinner />}
      {Languages.all.map((code, index) => (
        <Fragment key={code}>
          {index > 0 && <Nork__UI_SeparatorLine />}
          <ChoiceItem
            label={Languages.getName(code)}
            selected={code === current}
            onPress={() => choose(code)}
          />
        </Fragment>
      ))}
    </View>
  );
}

export const Nork__UserMenu_LanguageScreen = Object.assign(LanguageScreen, {
  LanguageItem: ChoiceItem,
  languageSelector,
});
