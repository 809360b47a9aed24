import { useCallback, useEffect, useRef, useState } from 'react';
import { crashReports } from '#/platform/crashReports';
import { type PlacePrediction, PlacesRefusal, places } from '#/platform/places';

/** Every request is paid for. */
const searchDelay = 1500;

export type AddressSearch =
  | { kind: 'closed' }
  | { kind: 'searching' }
  | { kind: 'found'; predictions: readonly PlacePrediction[]; chosen?: PlacePrediction }
  | { kind: 'failed'; retry: () => void };

type OnPlace = (address: string, latitude: number, longitude: number) => void;

/** The suggestions for what is typed. Only the answer to the last thing that the person did counts. */
export function useAddressSearch(onPlace: OnPlace) {
  const [state, setState] = useState<AddressSearch>({ kind: 'closed' });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const turn = useRef(0);
  /** What was typed since a place was last chosen. */
  const typed = useRef('');

  const cancel = useCallback(() => {
    clearTimeout(timer.current);
    return ++turn.current;
  }, []);
  useEffect(() => () => void cancel(), [cancel]);

  function close() {
    cancel();
    setState({ kind: 'closed' });
  }

  function request<Answer>(
    waiting: AddressSearch,
    ask: () => Promise<Answer>,
    then: (answer: Answer) => void,
  ) {
    const own = cancel();
    setState(waiting);
    ask().then(
      (answer) => own === turn.current && then(answer),
      (error) => {
        console.log('error', error);
        if (error instanceof PlacesRefusal) crashReports.report(error);
        if (own === turn.current) setState({ kind: 'failed', retry: () => request(waiting, ask, then) });
      },
    );
  }

  function search(text: string) {
    typed.current = text;
    if (text.trim() === '') return close();
    cancel();
    const searching = { kind: 'searching' } as const;
    setState(searching);
    const show = (predictions: PlacePrediction[]) => setState({ kind: 'found', predictions });
    timer.current = setTimeout(() => request(searching, () => places.suggest(text), show), searchDelay);
  }

  /** Goes on with a search that was closed before a place was chosen. */
  function resume() {
    if (state.kind === 'closed') search(typed.current);
  }

  /** The address only changes together with its coordinates: a form must never hold it beside the former ones. */
  function choose(chosen: PlacePrediction) {
    if (state.kind !== 'found') return;
    request(
      { ...state, chosen },
      () => places.locate(chosen),
      ({ lat, lng }) => {
        search('');
        onPlace(chosen.description, lat, lng);
      },
    );
  }

  return { state, search, resume, choose, close };
}
