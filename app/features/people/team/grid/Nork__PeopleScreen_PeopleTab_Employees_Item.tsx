/*
 * Draws one person as a square photo with the caption on a dark gradient along its lower edge.
 * `memo` skips the work while the `employee` object stays the same, though a change of the current
 * user still renders the tile. A press opens the employee's screen, with the photo as the shared
 * element between the two.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { personCaption } from '#/features/people/personCaption';
import { openEmployee } from '#/features/people/team/openEmployee';
import type { User } from '#/graphql/fragments/users.generated';
import { SharedElements } from '#/navigation/api/SharedElements';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PlainButton } from '#/ui/controls/PlainButton';
import { Nork__UI_AvatarSquare } from '#/ui/images/Nork__UI_AvatarSquare';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { PlainText } from '#/ui/text/PlainText';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Two columns and the gutter between them, so three tiles side by side cover six columns.
 */
const size = 2 * GridMetrics.columnSize + GridMetrics.gutterSize;
const radius = 3;
/**
 * The caption's limit for the name, dots included: a name of 29 letters shows 25 and "...".
 */
const longestName = 28;
const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.42)'] as const;

/** Made of the kit's plain parts: a fast scroll renders forty of these in a second. */
const Item = memo(function Item({ employee }: { employee: User }) {
  const { id, name, avatarUrl } = employee;
  const me = CurrentUserHooks.useCurrentUser();
  // The photo's shared id contains the person's id, the same value that `openEmployee` sends as
  // `transitionId`. Changing one without the other breaks the pairing.
  return (
    <PlainButton style={styles.tile} onPress={() => openEmployee(employee)}>
      <SharedElements.SharedElement id={`employee.${id}.photo`} isOrigin>
        <Nork__UI_AvatarSquare
          // A reused view would show the last person's photo until the next has loaded.
          key={avatarUrl}
          imageUrl={avatarUrl}
          name={name}
          size={size}
          borderRadius={radius}
        />
      </SharedElements.SharedElement>
      <LinearGradient colors={shade} style={styles.shade}>
        <PlainText style={styles.caption}>
          {personCaption(employee, { isMe: id === me.id, longestName })}
        </PlainText>
      </LinearGradient>
    </PlainButton>
  );
});

/**
 * The gradient has the photo's radius at its lower corners, or it would stick out past the rounded
 * edge.
 */
const styles = StyleSheet.create({
  tile: { width: size, height: size },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 42,
    justifyContent: 'flex-end',
    padding: Spacing.s1,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
  caption: {
    ...Nork__UI_Text.Internal.Styles.caption1,
    color: Theme.privateColors.white,
    fontWeight: 'bold',
    textAlign: 'left',
  },
});

export const Nork__PeopleScreen_PeopleTab_Employees_Item = Object.assign(Item, { size });
