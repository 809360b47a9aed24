/*
 * Pins a small badge to the top right corner of the icon beside it, and draws nothing for a count
 * of zero or less.
 */
import { StyleSheet } from 'react-native';
import { badgeText } from '#/features/messaging/unreadMessages';
import { Nork__UI_Badge } from '#/ui/status/Nork__UI_Badge';

/** How much is unread, on the corner of a tab's icon. */
export function TabBadge({ count }: { count: number }) {
  if (count <= 0) return null;
  return (
    <Nork__UI_Badge
      text={badgeText(count)}
      color="white"
      backgroundColor="pink"
      containerStyle={styles.container}
    />
  );
}

/**
 * The negative offset lets the badge stick out 5 points past the right edge.
 */
const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    top: 0,
    right: -5,
    height: 14,
    paddingHorizontal: 3.5,
    borderWidth: 1,
    borderColor: 'white',
  },
});
