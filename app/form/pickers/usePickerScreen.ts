import { useRoute } from '@react-navigation/native';
import { answerParams, type PickerName, type Pickers, type RoundTrip } from '#/form/pickers/Pickers';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { navigate } from '#/navigation/api/navigate';
import type { RouteName } from '#/navigation/api/Routes';

const none = {};

/**
 * The other end of `usePicker`, for the picker's screen: what it was opened with, and the function that hands the
 * choice to the row and closes the picker.
 *
 *     const { inputs, select } = usePickerScreen('SCHEDULE_SELECT_SCREEN');
 */
export function usePickerScreen<Name extends PickerName>(name: Name) {
  const params = (useRoute().params ?? none) as RoundTrip;
  const { fromScreenName, instanceId } = params;
  return {
    inputs: GraphQLRecords.read(params as object as Wire<Pickers[Name]['inputs']>),
    select: (answer: Pickers[Name]['answer']) =>
      navigate.answer(fromScreenName as RouteName, {
        // "None" is sent as well: what isn't named would stay as it was.
        [answerParams[name]]: GraphQLRecords.write(answer),
        fromScreenName: name,
        instanceId,
      }),
  };
}
