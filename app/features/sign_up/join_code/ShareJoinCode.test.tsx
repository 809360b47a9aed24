/*
 * Mounts the join code page against a test server and compares what the page shows with what the
 * server stores. Faults, added by operation name, make a request go wrong. The tests wait for the
 * code or a label to appear before they go on, since loads and changes are asynchronous.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';
import { ShareJoinCode } from '#/features/sign_up/join_code/ShareJoinCode';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { Company } from '#server/core/company';
import { createServer } from '#server/start';

/**
 * Undefined once the workspace has no code, which is how the first test sees that it was
 * destroyed.
 */
const codeOf = ({ db }: Company) => db.JoinCode.list()[0];
const enable = () => screen.getByLabelText('Enable secret code');
const approval = () => screen.getByLabelText('Require approval');

/**
 * Waits because the switches are locked during the load and during a change, when a further change
 * could be dropped.
 */
async function turn(toggle: typeof enable, value: boolean) {
  await waitFor(() => expect(toggle()).toBeEnabled());
  fireEvent(toggle(), 'valueChange', value);
}

test('an owner switches the code off and on, and asks for approval', async () => {
  const { company } = await mount(<ShareJoinCode />, { as: 'owner' });
  await screen.findByText(codeOf(company)!.code);
  await turn(enable, false);
  await screen.findByText('Disabled');
  expect(codeOf(company)).toBeUndefined();

  await turn(enable, true);
  await screen.findByText(/^\d{6}$/);
  expect(codeOf(company)?.requireApproval).toBe(false);
  await turn(approval, true);
  await waitFor(() => expect(codeOf(company)?.requireApproval).toBe(true));
});

// The flag says whether the code outlives the failed request. After "cut" it is gone although the
// request failed, so the page has to end on "Disabled".
test.each([
  ['refuse', true],
  ['drop', true],
  ['cut', false],
] as const)('after "%s" the switches say what the server holds', async (kind, isOn) => {
  const { company } = await mount(<ShareJoinCode />, { as: 'owner' });
  await screen.findByText(codeOf(company)!.code);
  company.faults.add({ operation: 'DestroyJoinCodeMutation', kind });
  await turn(enable, false);
  await screen.findByText(isOn ? /^\d{6}$/ : 'Disabled');
  await waitFor(() => expect(enable()).toBeEnabled());
  // The code that the server starts with requires approval, so both switches are on if it
  // survives, and both are off without it.
  expect([enable().props.on, approval().props.on]).toEqual([isOn, isOn]);
});

test('a manager shares the code after a failed load, and can switch nothing', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const company = createServer();
  // The fault is spent on the first load, so that Retry succeeds.
  company.faults.add({ operation: 'JoinCodeQuery', kind: 'error' });
  await mount(<ShareJoinCode />, { as: 'manager', company });
  fireEvent.press(await screen.findByText('Retry'));
  const { code } = codeOf(company)!;
  await screen.findByText(code);
  await press(code);
  // The code ends its sentence, one more line follows, and the line after that holds two links
  // parted by a bar.
  expect(share.mock.calls[0]?.[0]).toEqual({
    title: expect.stringMatching(/^\w.* invited you to Norvik/),
    message: expect.stringMatching(new RegExp(`is ${code}\\.\\n.*\\nhttps://\\S+ \\| https://`)),
  });
  expect(enable()).toBeDisabled();
  expect(approval()).toBeDisabled();
});
