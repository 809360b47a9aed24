/*
 * Shows how many shifts are selected, with a button that drops the selection and one that deletes
 * them. Deletion goes through a confirmation first, then sends the ids in a single mutation, and
 * clears the selection when that completes. The selection itself belongs to the parent, which
 * passes it in along with the function that clears it.
 */
import { StyleSheet } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { DateDetailsHooks } from '#/features/schedule_views/day/DateDetailsHooks';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const { RoundButton, buttonSize } = Nork__UI_Button;

type Props = { selectedShifts: readonly Shift[]; clearSelectedShifts: () => void };

/** Stands in the place of the statistics while shifts are selected. */
export function DeleteHeader({ selectedShifts, clearSelectedShifts }: Props) {
  const { red } = Theme.useColors();
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  // `destroying` is true while the mutation runs, and turns the bin into a red spinner.
  const [destroyShifts, destroying] = DateDetailsHooks.useDestroyShifts();
  const count = selectedShifts.length;

  const askAndDestroy = () =>
    confirmDeletion({
      message: t('delete_shift.delete_multiple_message', { count }),
      // The ids come from the same render as the count in the question, so what is deleted is what
      // the person agreed to, even if the selection changes while the question is open.
      onConfirm: () =>
        destroyShifts({
          variables: { input: { shiftIds: selectedShifts.map(({ id }) => id) } },
          // Clearing waits for success. After a refusal the selection stays, and the person can
          // try again without picking the shifts anew.
          onCompleted() {
            FlashMessage.showSuccessMessage('deleted', count, t('shiftWithCount', { count }));
            clearSelectedShifts();
          },
        }),
    });

  // As high as the row of statistics that it replaces, so the list below does not jump when
  // selecting begins or ends.
  return (
    <GridLayout.Row height={80} style={styles.row}>
      <Nork__UI_Text.Headline accessibilityLiveRegion="polite" style={NorkStyles.flex}>
        {count}
      </Nork__UI_Text.Headline>
      <RoundButton size={buttonSize} accessibilityLabel={t('cancel')} onPress={clearSelectedShifts}>
        <Nork__UI_Icon.XIcon width={16} height={16} fill="secondaryLabel" stroke="none" />
      </RoundButton>
      <RoundButton
        size={buttonSize}
        accessibilityLabel={t('delete')}
        loading={destroying}
        loadingColor={red}
        onPress={askAndDestroy}
      >
        <Nork__UI_Icon.Trash width={22} height={22} fill="red" stroke="none" />
      </RoundButton>
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', gap: GridMetrics.gutterSize } });
