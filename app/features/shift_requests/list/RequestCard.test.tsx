/*
 * Checks a request card through the screen of one's own requests, from the seeded offer to the
 * page that a press opens.
 */
import { screen } from '@testing-library/react-native';
import { Nork__MyShiftRequestsScreen } from '#/features/shift_requests/list/Nork__MyShiftRequestsScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

test('a card counts the receivers beyond four and opens its offer, and a refused one is not pending', async () => {
  const company = createServer();
  const { db } = company;
  const { id: shiftId, workspaceId } = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  const offer = db.ShiftOffer.add({
    workspaceId,
    shiftId,
    requesterId: person(db, 'payroll').id,
    state: 'REFUSED',
  });
  // Six receivers, two more than a card shows, hence the "+2" further down.
  for (const who of ['owner', 'manager', 'employee', 'contractor', 'withoutEmail', 'sample'] as const) {
    const receiverId = person(db, who).id;
    db.ShiftOfferRequest.add({
      workspaceId,
      shiftOfferId: offer.id,
      receiverId,
      approverId: null,
      state: 'REFUSED',
    });
  }
  await mount(<Nork__MyShiftRequestsScreen />, { as: 'payroll', company });
  // A refused offer is no longer pending, so the first tab is empty although the offer exists. It
  // appears once the other tab is opened.
  await screen.findByText("You don't have any shift requests");
  await press('All');
  await screen.findByText('+2');
  await press('Shift Offer Request');
  // The id shows that the card opened this very offer and not just the right kind of page.
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'SHIFT_OFFER_DETAILS_SCREEN',
    params: { id: offer.id },
  });
});
