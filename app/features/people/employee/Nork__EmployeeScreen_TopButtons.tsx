/*
 * Lays a shaded bar over the top of a member's page, with a back button on the left and, once the
 * employee is known, at most one button on the right. Going back takes two steps: the press hides
 * the keyboard and sets a flag, and an effect on that flag navigates after a short delay. The
 * right side depends on the member and on what the viewer may do.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  editProfile,
  Nork__EmployeeScreen_TopMenu,
} from '#/features/people/employee/Nork__EmployeeScreen_TopMenu';
import { SharedPart } from '#/features/people/employee/SharedPart';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { GridMetrics } from '#/ui/theme/GridMetrics';

/**
 * Also the height of the container on the right, so that it matches the round button inside.
 */
const buttonSize = 30;
/** Lets the keyboard go before the photo travels back. */
const backDelay = 250;

function BackButton() {
  const whileInFront = useWhileInFront();
  const [isLeaving, setLeaving] = useState(false);
  // The flag, not the press, starts the timer. A second press during the wait sets a flag that is
  // already true, so it starts no second timer and the app goes back once.
  useEffect(() => {
    if (!isLeaving) return undefined;
    const timer = setTimeout(() => {
      // Cleared first, so that the button can be used again if this page stays mounted.
      setLeaving(false);
      whileInFront(navigate.back);
    }, backDelay);
    // Unmounting during the wait cancels the navigation.
    return () => clearTimeout(timer);
  }, [isLeaving, whileInFront]);
  return (
    <Nork__UI_Button.RoundButton
      size={buttonSize}
      accessibilityLabel={t('back')}
      onPress={() => {
        Keyboard.dismiss();
        setLeaving(true);
      }}
    >
      <Nork__UI_Icon.LeftArrowIcon width={24} height={20} fill="white" stroke="white" />
    </Nork__UI_Button.RoundButton>
  );
}

function ActionButtons({ employee }: { employee: UserProfile }) {
  const can = PolicyHooks.useNorkGeneralPolicy();
  const me = CurrentUserHooks.useCurrentUser();
  // The order decides. A sample member has no button, even for a manager. Managers get the menu on
  // their own page too, because that check comes before the comparison of ids; the pencil is left
  // for members who see themselves but may not manage.
  if (employee.sampleUser) return null;
  if (can('People_Manage', employee)) return <Nork__EmployeeScreen_TopMenu employee={employee} />;
  if (employee.id !== me.id) return null;
  return (
    <Nork__UI_Button.RoundButton
      size={buttonSize}
      accessibilityLabel={t('edit')}
      onPress={() => editProfile(employee)}
    >
      <Nork__UI_Icon.PencilSquare width={24} height={24} fill="white" stroke="none" />
    </Nork__UI_Button.RoundButton>
  );
}

type Props = {
  employee: UserProfile | null | undefined;
  topPosition: number;
  transitionId: string | undefined;
};

/** In place of a header: round buttons on a shade, which lets touches through to the page. */
export function Nork__EmployeeScreen_TopButtons({ employee, topPosition, transitionId }: Props) {
  // The safe area is added on top of the 88: an inset of 47 gives 135, which puts the middle stop
  // of the gradient at about 50.
  const height = 88 + useSafeAreaInsets().top;
  return (
    <SharedPart transitionId={transitionId} part="buttons" style={[styles.bar, { height }]}>
      <View style={styles.shade}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)']}
          locations={[0, 0.37, 1]}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={[styles.back, { top: topPosition }]}>
        <BackButton />
      </View>
      <View style={[styles.actions, { top: topPosition }]}>
        {employee && <ActionButtons employee={employee} />}
      </View>
    </SharedPart>
  );
}

/**
 * With box-none the bar ignores touches but its children still take them. The shade is such a
 * child and covers the whole bar, so it needs 'none' of its own or it would catch what is meant
 * for the page.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  back: { position: 'absolute', left: GridMetrics.marginSize - 3 },
  actions: { position: 'absolute', right: GridMetrics.marginSize, height: buttonSize },
});
