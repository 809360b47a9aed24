/*
 * Lays the users' avatars in a strip that scrolls sideways, each in a ring filled with the system
 * background, which shows as a rim where two overlap. Those after the first are pulled left by
 * `Spacing.s3`.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  /**
   * `id` is the React key, so it has to be unique in the list.
   */
  users: readonly { id: string; name: string; avatarUrl?: string | null }[];
  /** In place of the strip's own style. */
  containerStyle?: StyleProp<ViewStyle>;
  /** In place of the rings' own style. */
  userStyle?: StyleProp<ViewStyle>;
};

/** Avatars that overlap, each above the one to its left. */
export function Nork__UI_UsersGroup({
  users,
  containerStyle = styles.strip,
  userStyle = styles.ring,
}: Props) {
  const { systemBackground } = Theme.useColors();
  return (
    <ScrollView horizontal tabIndex={0} showsHorizontalScrollIndicator={false} style={containerStyle}>
      {users.map(({ id, name, avatarUrl }, index) => (
        <View
          key={id}
          style={[
            userStyle,
            { backgroundColor: systemBackground, marginLeft: index === 0 ? 0 : -Spacing.s3, zIndex: index },
          ]}
        >
          <Nork__UI_AvatarCircle imageUrl={avatarUrl} size={48} name={name} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * A ring of 54 by 52 leaves 3 points beside the 48-point avatar and 2 above and below. `flexGrow:
 * 0` keeps the strip from filling free height, as a `ScrollView` otherwise grows.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', marginTop: Spacing.s4, overflow: 'scroll', flexGrow: 0 },
  ring: { width: 54, height: 52, borderRadius: 52, alignItems: 'center', justifyContent: 'center' },
});
