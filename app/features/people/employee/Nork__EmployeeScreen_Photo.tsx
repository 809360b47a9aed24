/*
 * Draws the member's photo as a square of the screen's width, and separately the name that scrolls
 * over it. Both parts take the same side length, which makes the scrolling header end exactly at
 * the photo's lower edge. The name fades with the scroll offset that the parent shares.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SharedPart } from '#/features/people/employee/SharedPart';
import { personCaption } from '#/features/people/personCaption';
import type { User } from '#/graphql/fragments/users.generated';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_AvatarSquare } from '#/ui/images/Nork__UI_AvatarSquare';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { employee: User | undefined; transitionId: string | undefined };

/**
 * Read once when the module loads, so a later change of the width is not followed.
 */
const side = GridMetrics.currentScreenWidth;
/** Somebody opened by a link, until the profile is loaded. */
const unknown = { name: '', dataState: null, birthday: null };

/**
 * Without an employee the avatar gets an empty name and no image, and keeps its full size.
 */
export function Nork__EmployeeScreen_Photo({ employee, transitionId }: Props) {
  return (
    <SharedPart transitionId={transitionId} part="photo" style={styles.photo}>
      <Nork__UI_AvatarSquare
        imageUrl={employee?.avatarUrl}
        name={employee?.name ?? ''}
        size={side}
        borderRadius={0}
      />
    </SharedPart>
  );
}

/** So far from the top of the screen the name begins to fade, and is gone before it reaches the buttons. */
const [fadeStart, fadeEnd] = [150, 110];

/** The name, at the foot of a square through which the photo shows. */
export function Nork__EmployeeScreen_PhotoContent({
  employeeId,
  employee,
  transitionId,
  offset,
}: Props & { employeeId: string; offset: SharedValue<number> }) {
  const { id, isOwner, isScheduleManager } = CurrentUserHooks.useViewer();
  // The caption depends on the viewer: whether the page is their own, and whether they are an
  // owner or schedule manager, who get warnings.
  const options = { isMe: employeeId === id, warns: isOwner || isScheduleManager };
  const { top } = useSafeAreaInsets();
  // Measures from the foot of the square to the lower edge of the top inset. With a side of 390
  // and an inset of 47, an offset of 193 leaves 150 and full opacity, 213 leaves 130 and half, 233
  // leaves 110 and none. The clamp holds the value between 0 and 1 beyond that. The input range
  // must ascend, so the end of the fade comes first.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(side - top - offset.value, [fadeEnd, fadeStart], [0, 1], 'clamp'),
  }));
  // The shade comes before the name, so it darkens the photo and not the text.
  return (
    <View style={styles.header}>
      <SharedPart transitionId={transitionId} part="photoLinearGradient" style={styles.shade}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.3)']}
          locations={[0, 0.63, 1]}
          style={StyleSheet.absoluteFill}
        />
      </SharedPart>
      <SharedPart transitionId={transitionId} part="name">
        <Animated.View style={fading}>
          <GridLayout.Row>
            <Nork__UI_Text.Title2 color="white" accessibilityRole="header" style={styles.name}>
              {personCaption(employee ?? unknown, options)}
            </Nork__UI_Text.Title2>
          </GridLayout.Row>
        </Animated.View>
      </SharedPart>
      <SharedPart transitionId={transitionId} part="position" style={styles.position} />
    </View>
  );
}

/**
 * The photo is taken out of the layout to stay behind the scroll view, while the header keeps its
 * height free. The empty position part only holds the space below the name.
 */
const styles = StyleSheet.create({
  photo: { position: 'absolute', top: 0, left: 0, width: side, height: side },
  header: { height: side, justifyContent: 'flex-end' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 88 },
  name: { flexShrink: 1 },
  position: { height: Spacing.s4 },
});
