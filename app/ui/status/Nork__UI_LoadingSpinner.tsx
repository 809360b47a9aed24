/*
 * Draws the platform's activity indicator in a view that takes the caller's style and, for a full
 * screen, is first centred with 50 points above it, a distance other modules can read from
 * `Styles`.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/i18n/I18n';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  size?: 'small' | 'large';
  /** A colour value, not a name. */
  color?: string;
  /** Centred near the top of the page. */
  fullScreen?: boolean;
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const Styles = StyleSheet.create({ container: { alignItems: 'center', paddingTop: 50 } });

function LoadingSpinner({
  size = 'small',
  color = Theme.privateColors.indigo,
  fullScreen = false,
  loading = true,
  containerStyle,
}: Props) {
  // The view stays when `loading` is false: the indicator only stops and leaves the accessibility
  // tree.
  return (
    <View style={fullScreen ? [Styles.container, containerStyle] : containerStyle}>
      <ActivityIndicator
        size={size}
        color={color}
        animating={loading}
        aria-label={t('accessibility.loading')}
        aria-hidden={!loading}
      />
    </View>
  );
}

export const Nork__UI_LoadingSpinner = Object.assign(LoadingSpinner, { Styles });
