/*
 * Takes position, schedule and note for work without a shift, creates a time card from them and
 * opens the check-in with it. Above the form a banner leads to a planned shift if one is due. The
 * header button starts the submit, which first makes sure that no other card comes before it. If
 * the person has left by the time the card arrives, a fresh card is destroyed again.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { useOtherCardFirst } from '#/features/time_clock/clock_card/useOtherCardFirst';
import { Nork__TimeCardFormView } from '#/features/time_clock/new/Nork__TimeCardFormView';
import { TimeCardForm } from '#/features/time_clock/new/TimeCardForm';
import { useCreateTimeCard } from '#/features/time_clock/new/useCreateTimeCard';
import { TimeCardSyncHooks } from '#/graphql/offline/TimeCardSyncHooks';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useLeave } from '#/navigation/api/useLeave';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const dueStates = ['READY', 'LATE', 'UNFINISHED'] as const;
const plannedStates = ['ASSIGNED', 'CONFIRMED'] as const;
/**
 * In milliseconds. A planned shift that starts at 9:00 counts from 8:30 on.
 */
const soon = 30 * 60_000;

/**
 * The parameter is widened to plain strings because includes on the constant lists would accept
 * nothing but their own members.
 */
const isOneOf = (states: readonly string[], state: string) => states.includes(state);

/** Warns whoever has a planned shift that is due, and leads to it. */
function CurrentShift() {
  const { id } = CurrentUserHooks.useCurrentUser();
  const { orange } = Theme.useColors();
  const { items } = ShiftsNorkQuery.use({
    filter: { userIds: [id], shiftStates: [...plannedStates, ...dueStates] },
  });
  // A shift in a due state wins wherever it stands in the list. Otherwise the first planned one
  // counts that starts within 30 minutes or should have started already. The clock is read on
  // rendering, and no timer here brings the banner up by itself.
  const shift =
    items.find(({ state }) => isOneOf(dueStates, state)) ??
    items.find(({ state, startTime }) => isOneOf(plannedStates, state) && +startTime <= Date.now() + soon);
  if (!shift) return null;
  return (
    <Nork__UI_TouchableContainer
      onPress={() => navigate('SHIFT_DETAILS_SCREEN', { id: shift.id })}
      style={[styles.banner, { borderColor: orange, backgroundColor: ColorTools.withAlpha(orange, 0.1) }]}
    >
      <Nork__UI_Icon.ExclamationMarkTriangleIcon width={20} height={20} fill="orange" stroke="none" />
      <Nork__UI_Text.Footnote color="orange" style={NorkStyles.flex}>
        {t('new_time_card_screen.have_assigned_shift_warning')}
      </Nork__UI_Text.Footnote>
      <Nork__UI_Icon.RightChevron width={8} height={13} fill="orange" stroke="none" />
    </Nork__UI_TouchableContainer>
  );
}

/** Starts work without a shift: makes the time card, and hands it to the check-in. */
export function Nork__NewTimeCardScreen() {
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const [createTimeCard] = useCreateTimeCard();
  const [destroyTimeCard] = TimeCardSyncHooks.useDestroyTimeCard();
  const navigation = useNavigation();
  // This value belongs to one render, which suits the press on the button. The answer to the
  // request comes later, so it asks navigation.isFocused() instead, which tells how things stand
  // at that moment.
  const isFocused = useIsFocused();
  const otherCardFirst = useOtherCardFirst();
  useLeave();
  // The schedule starts out undefined, yet its id is read without a check on sending, so the form
  // must not submit before there is one. The group may be missing, and an empty note is left out.
  const form = TimeCardForm.useForm(
    { timezone, schedule: undefined, note: '' },
    ({ group, schedule, ...input }, { notifyOnSuccess }) =>
      createTimeCard({
        variables: {
          input: {
            timezone: input.timezone,
            groupId: group?.id,
            scheduleId: schedule.id,
            note: input.note || undefined,
          },
        },
        // A READY card is unused, so it may be destroyed if the check-in is dismissed or was never
        // reached. A card in another state is kept in both cases. Its removal shows no errors,
        // since the person is already elsewhere.
        onCompleted(timeCard) {
          notifyOnSuccess();
          if (!timeCard) return;
          // A repeated request can bring a card that is in use already.
          const destroyTimeCardOnDismiss = timeCard.state === 'READY';
          if (navigation.isFocused())
            navigate('CHECK_IN_SCREEN', { timeCard, finish: false, destroyTimeCardOnDismiss });
          // Whoever has left meanwhile has dropped it.
          else if (destroyTimeCardOnDismiss)
            void destroyTimeCard({ variables: { input: { timeCardId: timeCard.id } }, showErrors: false });
        },
      }),
  );
  // A second tap while the check-in comes up would make a second card.
  const submit = () => void (isFocused && !otherCardFirst() && form.submit());
  useHeader({
    right: <Nork__UI_Button.DoneButton buttonText={t('next')} loading={form.submitting} onPress={submit} />,
  });
  // The banner warns but does not block: the form below can still be sent.
  return (
    <>
      <CurrentShift />
      <Nork__TimeCardFormView form={form} />
    </>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s3,
    padding: Spacing.s3,
    marginVertical: Spacing.s4,
    marginHorizontal: GridMetrics.marginSize,
    borderWidth: 1,
    borderRadius: 8,
  },
});
