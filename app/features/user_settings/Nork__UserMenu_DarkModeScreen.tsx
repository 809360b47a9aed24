/*
 * Renders a radio group of three colour schemes and keeps the choice in the app store. A press
 * dispatches the scheme, the selector then yields the new value, and the mark moves with it. No
 * request is sent, so there is no loading or failure state to handle.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { ColorScheme } from '#/core/store/SessionSlice';
import { ChoiceItem } from '#/features/user_settings/ChoiceItem';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Theme } from '#/ui/theme/Theme';

/**
 * The order here is the order on the screen. The text and the stored scheme differ: pressing "off"
 * stores 'light', not a boolean, because 'system' is a third state.
 */
const choices: readonly [text: PlainTextKey, scheme: ColorScheme][] = [
  ['on', 'dark'],
  ['off', 'light'],
  ['system', 'system'],
];

/** Where a person chooses a light or a dark application. It changes at once, on this device only. */
function DarkModeScreen() {
  const dispatch = AppStore.useDispatch();
  const current = AppStore.useSelector(Theme.colorSchemeSelector);
  return (
    <View accessibilityRole="radiogroup">
      {choices.map(([text, scheme], index) => (
        <Fragment key={scheme}>
          {index > 0 && <Nork__UI_SeparatorLine />}
          <ChoiceItem
            label={t(text)}
            selected={scheme === current}
            onPress={() => dispatch(AppAction.Session.SetColorScheme(scheme))}
          />
        </Fragment>
      ))}
    </View>
  );
}

export const Nork__UserMenu_DarkModeScreen = Object.assign(DarkModeScreen, {
  colorSchemeSelector: Theme.colorSchemeSelector,
});
