/*
 * Shows the row at the top of the channel browser that leads to the form for a new channel. It
 * holds no state and creates nothing itself.
 */
import { View } from 'react-native';
import { Nork__UserMenu_RoundIcon } from '#/features/user_settings/Nork__UserMenu_RoundIcon';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Theme } from '#/ui/theme/Theme';

export function Nork__SelectChannelScreen_CreateNewChannelButton() {
  // The colour comes from a hook and can change with the theme, so it is set inline on the
  // wrapping view and not in a static style sheet.
  const { secondarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  return (
    <View style={{ backgroundColor }}>
      <Nork__UI_TableView.NavigationRow
        size="M"
        content="labelOnly"
        title={t('select_channel_screen.new_channel')}
        imageView={
          <Nork__UserMenu_RoundIcon>
            <Nork__UI_Icon.UserGroupIcon fill="white" stroke="none" width={26} height={26} />
          </Nork__UserMenu_RoundIcon>
        }
        onPress={() => navigate('NEW_MESSAGE_CHANNEL_SCREEN')}
      />
    </View>
  );
}
