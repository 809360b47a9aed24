/*
 * Tests the profile editor at two levels. A table runs input through reading, validation and
 * comparison without rendering, to pin down what would be sent. The other tests mount the screen
 * against a sample server whose stored people can be read and changed directly, and whose
 * operations can be made to fail or wait. Most of them start with open, which prepares the member
 * and returns once the form is visible.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import {
  EditUserProfileForm,
  type ProfileInput,
  readProfile,
  toSent,
} from '#/features/user_settings/profile/EditUserProfileForm';
import { Nork__EditUserProfileScreen } from '#/features/user_settings/profile/Nork__EditUserProfileScreen';
import { Edits } from '#/form/engine/Edits';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { S3Upload } from '#/graphql/upload/S3Upload';
import { photos } from '#/platform/photos';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { turnWheel } from '#/testing/turnWheel';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

// Puts back the mocked picker and upload, so their prepared answers don't leak into the next test.
afterEach(() => jest.restoreAllMocks());

const getSessionUser = () => AppStoreSetup.getAppState().session.user;
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

/**
 * The choices exist only once the sheet is open, so the text has to be awaited before it can be
 * pressed.
 */
async function choosePhoto(choice: string) {
  fireEvent.press(screen.getByLabelText('Profile picture'));
  await screen.findByText(choice);
  await press(choice);
}

/**
 * The profile is that of the employee whoever is signed in: as "employee" one edits oneself, as
 * "owner" a member.
 */
async function open(as: PersonName) {
  const company = createServer();
  // A function, so that each call looks the person up again and sees what a save has changed.
  const stored = () => person(company.db, 'employee');
  // Known starting values: later checks look for "old.png", and the birthday row is found by its
  // text "05 March, 1990".
  company.db.User.update(stored(), { avatarUrl: 'old.png', birthday: '1990-03-05T00:00:00.000Z' });
  const params = { employeeId: stored().id, employeeName: stored().name };
  await mount(<Nork__EditUserProfileScreen />, { as, company, params });
  await screen.findByPlaceholderText('First name');
  return { company, stored };
}

const us = (rawNumber: string) => ({ phone: { countryCode: 'US', rawNumber } });

// Each row holds a label, the stored number, the change to the input, and the fields that should
// be sent. An empty object means that nothing is sent. The name " Em " is expected as "Em" because
// validation trims it, and the day 1991-12-31 goes out as midnight UTC.
test.each<[string, string | null, Partial<ProfileInput>, object | 'invalid']>([
  ['nothing', '+390236618300', {}, {}],
  ['a name beside an unreadable number', 'ask Emma', { lastName: '' }, { lastName: '' }],
  ['only the country of an unreadable number', 'ask Emma', us(''), {}],
  ['a name beside an invalid number', 'US__1__123', { firstName: ' Em ' }, { firstName: 'Em' }],
  ['a cleared number', '+12125550123', us(''), { phoneNumber: '' }],
  ['a new number', null, us('212 555 0123'), { phoneNumber: '+12125550123' }],
  ['a wrong number', null, us('123'), 'invalid'],
  ['a name of blanks', null, { firstName: ' ' }, 'invalid'],
  ['a cleared address', null, { email: ' ' }, {}],
  ['a birthday', null, { birthday: '1991-12-31' }, { birthday: '1991-12-31T00:00:00.000Z' }],
])('what is sent for %s', (_, phoneNumber, change, expected) => {
  // Not a midnight, so it differs from the form in which a birthday is sent. The row "nothing"
  // still expects no difference, since both sides of the comparison are read and written the same
  // way.
  const birthday = new Date('1990-03-04T17:00:00Z');
  const before = readProfile({
    firstName: 'Emma',
    lastName: 'C',
    email: 'e@c.example',
    phoneNumber,
    birthday,
  } as UserProfile);
  // A changed phone replaces only phone. The storedPhone keeps what was read, which lets
  // validation accept an untouched invalid number and refuse a newly typed one.
  const input = { ...before, ...change };
  const { output } = EditUserProfileForm.validateForm(
    input,
    EditUserProfileForm.initialFieldsStatuses(input),
  );
  // Output is missing when a field fails validation. A cleared address turns into undefined in
  // toSent, and toEqual ignores undefined properties, so that row matches an empty object.
  expect(output ? Edits.difference(toSent(before), toSent(output)) : 'invalid').toEqual(expected);
});

test('saving oneself keeps what was changed elsewhere, survives a refusal, and reaches the session', async () => {
  const { company, stored } = await open('employee');
  // An employee may not manage people, so the positions row is there but is not a button.
  expect(screen.queryByRole('button', { name: /Positions/ })).toBeNull();
  // Changed behind the open form, which has already loaded the old last name. The name "Emmy
  // Reyes" at the end shows that saving did not write the old one back.
  company.db.User.update(stored(), { lastName: 'Reyes' });
  type('First name', 'Emmy');
  await press('05 March, 1990');
  turnWheel('1990-03-06 00:00');
  // The refusal hits one request. The second press of Save succeeds with the same input, which
  // shows that the form kept it.
  company.faults.add({ operation: 'UpdateUserMutation', kind: 'refuse', message: 'Not now' });
  await press('Save');
  await screen.findByText('Not now');
  await press('Save');
  await screen.findByText('Profile updated');
  expect(stored()).toMatchObject({
    name: 'Emmy Reyes',
    avatarUrl: 'old.png',
    birthday: '1990-03-06T00:00:00.000Z',
  });
  // The session holds the birthday as a Date, the server as text. A day without a time is parsed
  // as midnight UTC, so both mean the same moment.
  expect(getSessionUser()).toMatchObject({
    firstName: 'Emmy',
    lastName: 'Reyes',
    birthday: new Date('1990-03-06'),
  });
});

/**
 * Runs the profile query before the editor is mounted, so that the editor finds an answer in the
 * cache.
 */
function FromProfile({ id }: { id: string }) {
  const [isOpen, setOpen] = useState(false);
  const { item } = UserProfileNorkQuery.use({ id });
  return isOpen ? (
    <Nork__EditUserProfileScreen />
  ) : (
    <Text onPress={() => setOpen(true)}>{item?.lastName}</Text>
  );
}

test('what is cached shows at once, and then what the server says of all that was not typed', async () => {
  const company = createServer();
  const { id, name } = person(company.db, 'employee');
  const params = { employeeId: id, employeeName: name };
  await mount(<FromProfile id={id} />, { as: 'owner', company, params });
  await screen.findByText('Castillo');
  // Added only after the first answer has arrived, so it slows the editor's own request and leaves
  // time to type before the newer data comes.
  company.faults.add({ operation: 'UserProfileQuery', kind: 'delay', delay: 500 });
  company.db.User.update(id, { firstName: 'Emilia', lastName: 'Reyes', phoneNumber: '+12125550123' });
  await press('Castillo');
  type('First name', 'Emmy');
  // Still the cached last name, as the delayed answer isn't there yet.
  screen.getByDisplayValue('Castillo');
  await screen.findByDisplayValue('Reyes');
  screen.getByDisplayValue('2125550123');
  // The server now says "Emilia", but the typed name wins, while the untouched last name and phone
  // follow the server.
  screen.getByDisplayValue('Emmy');
});

test("an owner removes a member's photo, and is told that the address stays", async () => {
  const { stored } = await open('owner');
  // Both are taken before the save, as the values that it must leave alone.
  const [owner, { email }] = [getSessionUser(), stored()];
  await choosePhoto('Remove profile picture');
  type('Email', '');
  await press('Save');
  await screen.findByText(/can be replaced, but not removed/);
  expect(stored()).toMatchObject({ avatarUrl: null, email });
  // Compares identity, not content: even a session update with equal fields would create a new
  // object and fail here.
  expect(getSessionUser()).toBe(owner);
});

test('a photo that fails to upload is no success, and stays for a retry', async () => {
  const { company, stored } = await open('employee');
  // The file behind the key that the last upload returns, so that the server can find it.
  company.db.StoredFile.add({ key: 'new.png', type: 'image/png', size: 1 });
  const picked = { path: 'file:///http/new.png', size: 1, mime: 'image/png', width: 1, height: 1 };
  const pick = jest.spyOn(photos, 'pick').mockResolvedValue([picked]);
  // One answer for each of the three saves, in order: a refusal for size, another failure, and
  // success.
  jest
    .spyOn(S3Upload, 'upload')
    .mockResolvedValueOnce({ error: 'File too small' })
    .mockResolvedValueOnce({ error: 'Something went wrong' })
    .mockResolvedValueOnce({ key: 'new.png' });
  await choosePhoto('Update profile picture');
  // The picker starts only after the sheet has closed, so its call has to be awaited.
  await waitFor(() => expect(pick).toHaveBeenCalled());
  // The asynchronous act also lets the picker's promise settle, so the path is in the form before
  // Save is pressed.
  await act(async () => type('First name', 'Emmy'));

  await press('Save');
  await screen.findByText('File too small');
  // A photo that is too small stops the save before the mutation, so the typed name isn't stored.
  expect(stored().firstName).toBe('Emma');
  await press('Save');
  await screen.findByText(/picture could not be uploaded/);
  // After the other failure the name is stored and the old photo stays.
  expect(stored()).toMatchObject({ firstName: 'Emmy', avatarUrl: 'old.png' });
  type('First name', 'Emma');
  await press('Save');
  await screen.findByText('Profile updated');
  // The photo was not picked again: the third save uploads the one that the form had kept.
  expect(stored()).toMatchObject({ firstName: 'Emma', avatarUrl: 'new.png' });
  expect(getSessionUser()?.avatarUrl).toContain('new.png');
});
