/*
 * Supplies the actions that can stand at the bottom of a shift's page. Each button takes only the
 * shift's id and brings its own mutation or navigation, so the page just chooses which one to
 * mount. Publishing goes through a sheet and reassigning through a screen of its own, while
 * claiming and answering run through shared hooks that also report whether a request is under way.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlashMessage } from '#/core/FlashMessage';
import { PublishShiftTypeBottomSheet } from '#/features/shifts/PublishShiftTypeBottomSheet';
import { ShiftAnswerHooks } from '#/features/shifts/ShiftAnswerHooks';
import { useAskAndClaim } from '#/features/shifts/useAskAndClaim';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useSurveyOffer } from '#/session/useSurveyOffer';
import { BottomBar } from '#/ui/controls/BottomBar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = { shiftId: string };

function BottomButton(props: ComponentProps<typeof Nork__UI_Button.PrimaryButton>) {
  return (
    <BottomBar>
      <Nork__UI_Button.PrimaryButton {...props} />
    </BottomBar>
  );
}

function PublishButton({ shiftId }: Props) {
  const [publishShifts, publishing] = SchedulingHooks.usePublishShifts();
  // The press only opens the sheet. Nothing is sent until a way of publishing is chosen there, and
  // closing it leaves the draft as it is.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <BottomButton
        text={t('shift_details_screen.publish_shift')}
        loading={publishing}
        onPress={() => setOpen(true)}
      />
      <PublishShiftTypeBottomSheet
        isOpen={isOpen}
        close={() => setOpen(false)}
        onChoose={(publishShiftType) =>
          publishShifts({
            variables: { input: { shiftIds: [shiftId], publishShiftType } },
            // The count is fixed at 1, because the input above holds just this shift.
            onCompleted: () => FlashMessage.showSuccessMessage('published', 1, t('shift')),
          })
        }
      />
    </>
  );
}

function ClaimButton({ shiftId }: Props) {
  const [askAndClaim, claiming] = useAskAndClaim(shiftId, useSurveyOffer({ orReview: true }));
  // The arrow function keeps the press event away from `askAndClaim`, which would otherwise get it
  // as its first argument.
  return <BottomButton text={t('claim')} loading={claiming} onPress={() => askAndClaim()} />;
}

/**
 * Draws its own bar instead of a `BottomButton`, since two answers of equal weight share the
 * width.
 */
function ApproveRejectButtons({ shiftId }: Props) {
  const { separator, pink } = Theme.useColors();
  const { bottom } = useSafeAreaInsets();
  const [confirm, confirming] = ShiftAnswerHooks.useConfirm(shiftId);
  const [askAndReject, rejecting] = ShiftAnswerHooks.useAskAndReject(shiftId);
  // Either request locks both buttons, so that a shift can't be confirmed and rejected at the same
  // time. The spinner still shows only on the one that was pressed.
  const isBusy = confirming || rejecting;

  // The inset is added to the height and taken off again as padding. With an inset of 34 the bar
  // is 94 high, and the buttons keep their 60 above the edge of the screen.
  return (
    <View style={[styles.bar, { borderColor: separator, height: 60 + bottom, paddingBottom: bottom }]}>
      <Nork__UI_Button
        style={styles.half}
        loading={rejecting}
        loadingColor={pink}
        disabled={isBusy}
        onPress={() => askAndReject()}
      >
        <Nork__UI_Icon.CannotWorkIcon width={24} height={18} fill="pink" stroke="none" />
        <Nork__UI_Text.Headline color="pink" style={styles.text}>
          {t('cannot_work')}
        </Nork__UI_Text.Headline>
      </Nork__UI_Button>
      <View style={{ width: StyleSheet.hairlineWidth, backgroundColor: separator }} />
      <Nork__UI_Button style={styles.half} loading={confirming} disabled={isBusy} onPress={() => confirm()}>
        <Nork__UI_Text.Headline color="indigo" style={styles.text}>
          {t('confirm')}
        </Nork__UI_Text.Headline>
        <Nork__UI_Icon.Checkmark width={16} height={16} fill="indigo" stroke="none" />
      </Nork__UI_Button>
    </View>
  );
}

/**
 * Sends nothing itself, and so has no loading state: the new assignee is chosen on the next
 * screen.
 */
function ReassignButton({ shiftId }: Props) {
  return (
    <BottomButton
      text={t('shift_details_screen.reassign_shift')}
      onPress={() => navigate('REASSIGN_SHIFT_SCREEN', { id: shiftId })}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  // The longer text gets more than its half, before it breaks.
  half: { ...NorkStyles.row, flexGrow: 1, flexShrink: 1, paddingHorizontal: Spacing.s1 },
  text: { flexShrink: 1, marginHorizontal: Spacing.s1 },
});

/**
 * Grouped in one object, from which the page takes the buttons by name.
 */
export const Nork__ShiftDetailsScreen_BottomButtons = {
  PublishButton,
  ClaimButton,
  ApproveRejectButtons,
  ReassignButton,
};
