/*
 * Offers the actions for one shift in a popover: details in any case, editing and deleting if the
 * policy for this shift allows them. Editing navigates from here, while the other two are handed
 * to the parent. The parent also owns whether the menu is open, so the menu can only ask to be
 * closed.
 */
import { use, useEffect, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import type { Shift } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { PopoverMenu } from '#/ui/overlays/PopoverMenu';

type Props = {
  shift: Shift;
  anchor: LayoutRectangle;
  onClose: () => void;
  onDetails: (shift: Shift) => void;
  onDelete: (shift: Shift) => void;
};

const size = { width: 20, height: 20, stroke: 'none' } as const;

/** What a long press on a chip offers a manager. */
export function ShiftMenu({ shift, anchor, onClose, onDetails, onDelete }: Props) {
  const can = PolicyHooks.useNorkShiftPolicy(shift);
  // Over another week it would point at another shift.
  const week = +use(SchedulerWeekContext.context).focusedWeek;
  // Keeps the week of the first render. Both values are numbers, so a new Date object for the same
  // week doesn't count as a change.
  const [openedIn] = useState(week);
  // Calls the parent after rendering, not during it. A new onClose merely repeats the comparison.
  useEffect(() => {
    if (week !== openedIn) onClose();
  }, [week, openedIn, onClose]);
  return (
    <PopoverMenu anchor={anchor} onClose={onClose}>
      <PopoverMenu.Row>
        <PopoverMenu.Item
          title={t('details')}
          icon={<Nork__UI_Icon.InformationIcon {...size} fill="secondaryLabel" />}
          onPress={() => onDetails(shift)}
        />
        {can('update') && (
          <PopoverMenu.Item
            title={t('edit')}
            icon={<Nork__UI_Icon.PencilSquare {...size} fill="indigo" />}
            onPress={() => navigate('EDIT_SHIFT_SCREEN', { id: shift.id })}
          />
        )}
        {can('destroy') && (
          <PopoverMenu.Item
            title={t('delete')}
            icon={<Nork__UI_Icon.Trash {...size} fill="red" />}
            onPress={() => onDelete(shift)}
          />
        )}
      </PopoverMenu.Row>
    </PopoverMenu>
  );
}
