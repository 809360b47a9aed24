import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from '#/core/useLatest';
import { answerParams, type PickerName, type Pickers, type RoundTrip } from '#/form/pickers/Pickers';
import { RandomId } from '#/graphql/RandomId';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/**
 * For a form's row whose choices stand on a screen of their own. Gives the function that opens the picker; what the
 * person chooses there comes to `onSelect`.
 *
 *     const open = usePicker('SCHEDULE_SELECT_SCREEN', onSelect);
 *     <Nork__Form_RowItem label={t('schedule')} onPress={() => open({ value, allowNone: true })} />
 */
export function usePicker<Name extends PickerName>(
  name: Name,
  onSelect: (answer: Pickers[Name]['answer']) => void,
): (inputs?: Pickers[Name]['inputs']) => void {
  const fromScreenName = useRoute().name;
  const params = useRouteParams() as RoundTrip;
  /** Each opening has an id of its own: the answer stays among the parameters, and comes again with later ones. */
  const asked = useRef<string>(undefined);

  const select = useLatest(onSelect);
  useEffect(() => {
    if (!asked.current || params.instanceId !== asked.current) return;
    asked.current = undefined;
    select((params[answerParams[name]] ?? undefined) as Pickers[Name]['answer']);
  }, [params, name]);

  return useCallback(
    (inputs) => {
      asked.current = RandomId.make();
      navigate<PickerName>(name, { ...inputs, fromScreenName, instanceId: asked.current });
    },
    [name, fromScreenName],
  );
}
