import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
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
  const [instanceId] = useState(RandomId.make);

  const latest = useRef(onSelect);
  useEffect(() => {
    latest.current = onSelect;
  });
  // An answer that was there before the row is somebody else's.
  const seen = useRef(params);
  useEffect(() => {
    if (seen.current === params) return;
    seen.current = params;
    if (params.fromScreenName !== name || params.instanceId !== instanceId) return;
    latest.current((params[answerParams[name]] ?? undefined) as Pickers[Name]['answer']);
  }, [params, name, instanceId]);

  return useCallback(
    (inputs) => navigate<PickerName>(name, { ...inputs, fromScreenName, instanceId }),
    [name, fromScreenName, instanceId],
  );
}
