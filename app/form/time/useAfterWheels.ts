import { useEffect, useRef } from 'react';
import { turningWheels } from '#/platform/turningWheels';

const nothing = () => {};

/** For a Done beside a date wheel: where the wheel comes to rest counts too, unless the page has closed by then. */
export function useAfterWheels(finish: () => void): () => void {
  const latest = useRef(finish);
  useEffect(() => {
    latest.current = finish;
    return () => {
      latest.current = nothing;
    };
  });
  return () => turningWheels.afterRest(() => latest.current());
}
