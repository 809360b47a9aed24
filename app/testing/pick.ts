/*
 * Plays a picker's part in a round trip: the press navigates, and the new route's parameters tell
 * which screen asked and under which `instanceId`.
 */
import { act } from '@testing-library/react-native';
import { answerParams, type PickerName, type RoundTrip } from '#/form/pickers/Pickers';
import { navigate } from '#/navigation/api/navigate';
import type { RouteName } from '#/navigation/api/Routes';
import { press } from '#/testing/press';

/** Presses a row, and answers in place of the picker that it opens. */
export async function pick(row: string, answer: object | undefined) {
  await press(row);
  const { name, params } = navigate.ref.getCurrentRoute()!;
  const { fromScreenName, instanceId } = params as RoundTrip;
  // The key of the answer depends on which picker opened, hence the lookup by route name.
  const answered = { fromScreenName: name, instanceId, [answerParams[name as PickerName]]: answer };
  await act(async () => navigate.answer(fromScreenName as RouteName, answered));
  return params;
}
