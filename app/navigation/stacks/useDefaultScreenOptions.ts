import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceHooks } from '#/core/DeviceHooks';
import { SharedUtils } from '#/core/SharedUtils';
import { t } from '#/i18n/I18n';
import { BackArrow } from '#/navigation/api/BackArrow';
import { systemFont } from '#/ui/text/systemFont';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { isIOS } = SharedUtils.PlatformEx;

/** As wide as its buttons, which on a phone would break otherwise. With few of them the title has 64% of the header. */
const side = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minWidth: '18%' } as const;

/** How every header looks, and the page under it. */
export function useDefaultScreenOptions() {
  const { systemBackground, systemFill } = Theme.useColors();
  const { top } = useSafeAreaInsets();
  const barHeight = DeviceHooks.useNavigationHeaderHeight();
  return {
    // A browser's stacks stand still unless told to move.
    animation: 'default',
    headerStyle: {
      backgroundColor: systemBackground,
      borderBottomWidth: StyleSheet.hairlineWidth,
      elevation: 0,
      shadowOpacity: 0,
      shadowOffset: { width: 0, height: 0 },
      ...(isIOS ? undefined : { height: barHeight + top }),
    },
    cardStyle: { backgroundColor: systemBackground },
    headerTitleAllowFontScaling: false,
    headerTitleAlign: 'center',
    headerTitleStyle: isIOS ? undefined : { fontSize: 17, fontWeight: '600', ...systemFont },
    headerPressColor: systemFill,
    headerLeftContainerStyle: side,
    headerTitleContainerStyle: {
      flex: 1,
      maxWidth: '100%',
      marginHorizontal: Spacing.s1,
      alignItems: 'center',
    },
    headerRightContainerStyle: side,
    headerBackImage: BackArrow,
    headerBackTitle: t('back'),
    headerBackAccessibilityLabel: t('back'),
  } satisfies StackNavigationOptions;
}
