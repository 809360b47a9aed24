/*
 * Fills a screen with a warning icon, a title and a single explanation, which is chosen at each
 * render from the network state and the props. Unexpected hangs on the same export as a plainer
 * variant with a fixed text, and needs neither.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { useIsOnline } from '#/ui/status/useIsOnline';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  message: string;
  errorType?: 'cannot_load';
  /** Below the text. */
  children?: ReactNode;
};

/** In place of a record that can't be shown. */
function ErrorScreen({ message, errorType, children }: Props) {
  // Being offline outranks both props. Online, an errorType replaces `message`, which shows only
  // without one.
  const isOnline = useIsOnline();
  // A screen 390 wide gives an icon of 130.
  const size = GridMetrics.currentScreenWidth / 3;
  return (
    <View style={styles.container}>
      <Nork__UI_Icon.ExclamationMarkTriangleIcon
        width={size}
        height={size}
        fill="secondaryLabel"
        stroke="none"
      />
      <Nork__UI_Text.BigTitle style={styles.text}>{t('oops')}</Nork__UI_Text.BigTitle>
      <Nork__UI_Text.Body style={styles.text}>
        {!isOnline ? t('load_failed_offline') : errorType ? t('load_failed_no_access') : message}
      </Nork__UI_Text.Body>
      {children}
    </View>
  );
}

function Unexpected() {
  return (
    <View style={styles.container}>
      <Nork__UI_Text.Body style={NorkStyles.textCenter}>{t('something_went_wrong')}</Nork__UI_Text.Body>
    </View>
  );
}

/**
 * A percentage of padding is taken from the parent's width, even at the top: 20% of 400 leaves 80.
 */
const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', paddingHorizontal: GridMetrics.paddingSize, paddingTop: '20%' },
  text: { ...NorkStyles.textCenter, marginTop: Spacing.s8 },
});

export const Nork__UI_ErrorScreen = Object.assign(ErrorScreen, { Unexpected });
