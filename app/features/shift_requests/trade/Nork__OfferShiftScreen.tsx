/*
 * Lets the person tick the colleagues to whom a shift is offered. The ticked users live in this
 * screen's state, and the button passes them with the shift to the confirmation screen. It stays
 * disabled until at least one is ticked.
 */
import { useCallback, useState } from 'react';
import { TradeStep } from '#/features/shift_requests/trade/TradeStep';
import { Nork__EmployeeSelectScreen } from '#/form/pickers/Nork__EmployeeSelectScreen';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import { Selectable } from '#/form/pickers/Selectable';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';

const { UserSelectField, renderUser } = Nork__EmployeeSelectScreen;

export function Nork__OfferShiftScreen() {
  const { shift } = useRouteParams<'OFFER_SHIFT_SCREEN'>();
  const myId = CurrentUserHooks.useCurrentUser().id;
  const [receivers, setReceivers] = useState<readonly User[]>([]);
  // The current user gets no row, as nobody offers a shift to themselves; a missing user gets none
  // either. `useCallback` keeps the function the same between renders until the user's id changes.
  const renderItem = useCallback((user?: User) => user && user.id !== myId && renderUser(user), [myId]);
  // At 0 the button reads just the 'select' text; at 2 the counted employee text for 2 follows it.
  const count = receivers.length;
  return (
    <TradeStep
      text={count === 0 ? t('select') : `${t('select')} ${t('employeeWithCount', { count })}`}
      disabled={count === 0}
      onPress={() => navigate('OFFER_SHIFT_CONFIRMATION_SCREEN', { shift, receivers })}
    >
      <UserSelectField.MultiSelect
        guidelineComponent={
          <TradeStep.Heading
            text={t('offer_shift_screen.select_person')}
            note={t('offer_shift_screen.note')}
          />
        }
        emptyComponent={
          <Nork__Form_RemoteDataSelectField.DefaultEmptyComponent
            message={t('offer_shift_screen.no_available_members')}
          />
        }
        initialValues={receivers}
        values={receivers}
        renderItem={renderItem}
        separatorMarginLeft={Nork__UI_UserRow.separatorMarginLeft}
        onSelect={(user) => user && setReceivers((before) => Selectable.toggle(before, user))}
      />
    </TradeStep>
  );
}
