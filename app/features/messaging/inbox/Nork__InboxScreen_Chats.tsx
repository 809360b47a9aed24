/*
 * Lays out the chats page as one scrolling page: the person's conversations, then a row that leads
 * to the other channels. That row stands outside the conversations' query, so it can be used while
 * they load or after they have failed.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import {
  Nork__InboxScreen_MessageChannels,
  RowImage,
} from '#/features/messaging/inbox/Nork__InboxScreen_MessageChannels';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Squircle } from '#/ui/icons/Squircle';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const { columnSize } = GridMetrics;

function BrowseRow() {
  // A tenth of the icon's own colour, so the square behind it follows the theme too.
  const tint = ColorTools.withAlpha(Theme.useColor('indigo'), 0.1);
  return (
    <Nork__UI_TableView.NavigationRow
      title={t('home_screen.others_channels')}
      content={{ subTitle: t('home_screen.others_channels_desc') }}
      imageView={
        <RowImage>
          <Squircle width={columnSize} height={columnSize} fill={tint}>
            <Nork__UI_Icon.Search width={24} height={24} fill="indigo" stroke="none" />
          </Squircle>
        </RowImage>
      }
      onPress={() => navigate('SELECT_CHANNEL_SCREEN', { title: t('select_channel_screen.browse_channels') })}
    />
  );
}

export function Nork__InboxScreen_Chats() {
  const page = useRef<PageScrollView>(null);
  // Pressing the navigator's tab while this page is in focus scrolls it to the top. The ref must
  // reach the scroll view for that.
  useScrollToTop(page);
  return (
    <PageScrollView ref={page} style={NorkStyles.flex}>
      <Nork__InboxScreen_MessageChannels />
      <BrowseRow />
    </PageScrollView>
  );
}
