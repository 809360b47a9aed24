/*
 * Checks that openPath holds a matched page back while a question is open, and that an unanswered
 * question followed by a second one does not block it for good.
 */
import { DeviceHooks } from '#/core/DeviceHooks';
import { openPath } from '#/navigation/links/openPath';
import { alert } from '#/platform/alert';

test('the page of a push message waits until the open question is answered', async () => {
  const show = jest.spyOn(alert, 'show').mockReturnValue();
  const press = (answer: string) => show.mock.lastCall?.[2].find(({ text }) => text === answer)?.onPress?.();
  const steps: string[] = [];
  const ask = () =>
    DeviceHooks.useDeleteConfirmation()({
      message: 'Delete this shift?',
      onConfirm: () => steps.push('delete'),
    });

  // The first one went without an answer.
  ask();
  ask();
  openPath([['shifts/:id', (id) => steps.push(id)]], 'shifts/b');
  expect(steps).toEqual([]);
  press('Delete');
  // The held page need not open within the press itself, so the steps are read one timer turn
  // later.
  await new Promise((resolve) => setTimeout(resolve));
  expect(steps).toEqual(['delete', 'b']);
});
