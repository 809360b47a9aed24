/*
 * Loads one member and lays out the page in three layers: a fixed photo, a scroll view over it,
 * and the buttons. The scroll position is written to a shared value, from which the name over the
 * photo works out its fading. Until the profile arrives, the photo and the name use what the
 * previous screen passed along.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Nork__EmployeeScreen_Photo,
  Nork__EmployeeScreen_PhotoContent,
} from '#/features/people/employee/Nork__EmployeeScreen_Photo';
import { Nork__EmployeeScreen_Profile } from '#/features/people/employee/Nork__EmployeeScreen_Profile';
import { Nork__EmployeeScreen_TopButtons } from '#/features/people/employee/Nork__EmployeeScreen_TopButtons';
import { SharedPart } from '#/features/people/employee/SharedPart';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import type { User } from '#/graphql/fragments/users.generated';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { StatusBarOver } from '#/ui/theme/StatusBarOver';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  employeeId: string;
  /** What the screen before knew. It shows until the profile is loaded. */
  employee?: User;
  /**
   * Distance from the top of the screen. If it is left out, the buttons sit just below the safe
   * area.
   */
  topButtonPosition?: number;
  transitionId?: string;
};

/** The photo stays where it is, the name and the profile scroll over it, and the buttons float on top. */
export function Nork__EmployeeScreen_Content({
  employeeId,
  employee,
  topButtonPosition,
  transitionId,
}: Props) {
  const query = UserProfileNorkQuery.use({ id: employeeId });
  // The loaded profile wins as soon as it is there. The buttons get only the loaded one, never the
  // passed one.
  const known = query.item ?? employee;
  const insets = useSafeAreaInsets();
  const { secondarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  // A shared value changes without rendering the page again, so scrolling stays smooth.
  const offset = useSharedValue(0);
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.value = contentOffset.y;
  });
  // Later children are drawn over earlier ones, so this order puts the photo at the back and the
  // buttons in front. The details need their own background, or the photo would show through as
  // they scroll over it.
  return (
    <View style={[NorkStyles.flex, { backgroundColor }]}>
      <StatusBarOver ground="dark" />
      <Nork__EmployeeScreen_Photo employee={known} transitionId={transitionId} />
      <Animated.ScrollView
        onScroll={followScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.growing}
      >
        <Nork__EmployeeScreen_PhotoContent
          employeeId={employeeId}
          employee={known}
          transitionId={transitionId}
          offset={offset}
        />
        <SharedPart
          transitionId={transitionId}
          part="details"
          style={[styles.growing, { backgroundColor, paddingBottom: Math.max(insets.bottom, Spacing.s4) }]}
        >
          <Nork__EmployeeScreen_Profile query={query} />
        </SharedPart>
      </Animated.ScrollView>
      <Nork__EmployeeScreen_TopButtons
        employee={query.item}
        topPosition={topButtonPosition ?? insets.top + Spacing.s2}
        transitionId={transitionId}
      />
    </View>
  );
}

/**
 * Lets a short profile fill the rest of the height, so that its background reaches the bottom.
 */
const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
