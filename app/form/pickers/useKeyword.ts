import { useCallback, useEffect, useRef, useState } from 'react';

/** The pause in typing after which a search begins. */
const searchDelay = 250;

/** What is searched for, once the typing pauses, and the function that takes each letter. */
export function useKeyword() {
  const [keyword, setKeyword] = useState<string>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const search = useCallback((text: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setKeyword(text === '' ? undefined : text), searchDelay);
  }, []);
  useEffect(() => () => clearTimeout(timer.current), []);
  return [keyword, search] as const;
}
