import { useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/** "SHIFT_DETAILS_SCREEN": "Shift details" */
const readable = (name: string): string =>
  SharedUtils.StringEx.capitalize(
    name
      .replace(/_(SCREEN|TAB|STACK)$/, '')
      .replaceAll('_', ' ')
      .toLowerCase(),
  );

/** Stands in for a screen that is not built yet. */
export function ScreenToCome() {
  // Some people begin on a page of the get-started steps, which would have to lead them on to the tabs.
  const isFirst = useNavigationState(
    ({ index, routeNames }) => index === 0 && routeNames.includes('MAIN_BOTTOM_TAB'),
  );
  return (
    <View style={[StyleSheet.absoluteFill, NorkStyles.center]}>
      <Nork__UI_Text.Title3 color="secondaryLabel">{readable(useRoute().name)}</Nork__UI_Text.Title3>
      {isFirst && (
        <Nork__UI_Button.TextButton onPress={() => navigate(Routes.mainBottomTab)}>
          <Nork__UI_Text.Body color="indigo">{t('skip')}</Nork__UI_Text.Body>
        </Nork__UI_Button.TextButton>
      )}
    </View>
  );
}
