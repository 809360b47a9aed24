/*
 * Asks how to tell the manager: by a direct message to the shift's requester or by rejecting the
 * shift. The parent owns whether the dialog shows, while the choice lives here. Continuing closes
 * the dialog first, then opens the conversation or sends the rejection; cancel and back only close
 * it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Choices } from '#/features/shift_requests/trade/Choices';
import { ShiftAnswerHooks } from '#/features/shifts/ShiftAnswerHooks';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Title2, Body } = Nork__UI_Text;
const { PrimaryButton } = Nork__UI_Button;

const texts = 'cannot_work_modal.notify_manager_options';

/**
 * The order sets the order of the rows. The values must match the type of `choice` below, where
 * anything but 'dm' leads to a rejection.
 */
const options = [
  { value: 'dm', title: `${texts}.option1`, body: `${texts}.option1_desc` },
  { value: 'reject', title: `${texts}.option2`, body: `${texts}.option2_desc` },
] as const;

type Props = { shift: FullShift; isShown: boolean; close: () => void };

export function NotifyManagerModal({ shift, isShown, close }: Props) {
  const whileInFront = useWhileInFront();
  const { secondarySystemGroupedBackground, indigo } = Theme.useColors();
  // Kept while the dialog is hidden, because the component stays mounted. After a refused
  // rejection, opening it again still shows 'reject' ticked.
  const [choice, setChoice] = useState<'dm' | 'reject'>('dm');
  const [reject, rejecting] = ShiftAnswerHooks.useReject(shift.id);

  function proceed() {
    // Closing comes first so that the dialog does not lie over the conversation or over the screen
    // while the rejection is on its way. If it is opened again before the answer, the button shows
    // `rejecting`.
    close();
    // The rejection's answer may come after the person has moved to another screen, so going back
    // is handed to `whileInFront` instead of being called directly. It runs only from
    // `onRejected`, so a refusal leaves the person here to try again.
    if (choice === 'dm') navigate('DIRECT_MESSAGES_SCREEN', { recipient: shift.requester });
    else void reject({ onRejected: () => whileInFront(navigate.back) });
  }

  return (
    <ModalLayer isShown={isShown} onBack={close} animation="fade">
      <View style={styles.screen}>
        <InnerScrollView style={[styles.panel, { backgroundColor: secondarySystemGroupedBackground }]}>
          <View style={styles.heading}>
            <Title2 accessibilityRole="header" style={NorkStyles.textCenter}>
              {t(`${texts}.title`)}
            </Title2>
            <Body color="secondaryLabel" style={NorkStyles.textCenter}>
              {t(`${texts}.subtitle`)}
            </Body>
          </View>
          <Choices options={options} chosen={choice} onChoose={setChoice} />
          <View style={styles.buttons}>
            <PrimaryButton
              text={t('cancel')}
              textColor="indigo"
              backgroundColor="secondarySystemGroupedBackground"
              containerStyle={styles.cancel}
              style={[styles.outline, { borderColor: indigo }]}
              onPress={close}
            />
            <PrimaryButton
              text={t('continue')}
              containerStyle={styles.proceed}
              loading={rejecting}
              onPress={proceed}
            />
          </View>
        </InnerScrollView>
      </View>
    </ModalLayer>
  );
}

/**
 * Without growth the panel is as high as its content, and the screen centres it over the dimmed
 * ground. The buttons take 40% and 58% of the row, leaving 2% as the gap.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: Spacing.s3, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  panel: { flexGrow: 0, borderRadius: 13 },
  heading: { gap: Spacing.s2, padding: Spacing.s4, paddingTop: Spacing.s6 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: Spacing.s4 },
  cancel: { width: '40%' },
  outline: { borderWidth: 1 },
  proceed: { width: '58%' },
});
