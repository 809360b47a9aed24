import { answerParams, type PickerName, type Pickers, type RoundTrip } from '#/form/pickers/Pickers';
import { navigate } from '#/navigation/api/navigate';
import type { RouteName } from '#/navigation/api/Routes';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/**
 * The other end of `usePicker`, for the picker's screen: what it was opened with, and the function that hands the
 * choice to the row and closes the picker.
 *
 *     const { inputs, select } = usePickerScreen('SCHEDULE_SELECT_SCREEN');
 */
export function usePickerScreen<Name extends PickerName>(name: Name) {
  const params = useRouteParams<PickerName>();
  const { fromScreenName, instanceId } = params;
  return {
    inputs: params as Pickers[Name]['inputs'],
    select(answer: Pickers[Name]['answer']) {
      // "None" is sent as well: what isn't named would stay as it was.
      const reply: RoundTrip = { [answerParams[name]]: answer ?? null, fromScreenName: name, instanceId };
      // A form that was being saved when the picker opened has closed under it.
      if (!navigate.answer(fromScreenName as RouteName, reply as object)) navigate.back();
    },
  };
}
