import { useEffect, useState } from 'react';

/** True once `subject` has stayed the same for `delay` milliseconds. Without a subject nothing is waited for. */
export function useHasWaited(subject: string | boolean | undefined, delay: number): boolean {
  const [waitedFor, setWaitedFor] = useState<string | boolean>();
  useEffect(() => {
    if (!subject) return undefined;
    const timer = setTimeout(() => setWaitedFor(subject), delay);
    return () => {
      clearTimeout(timer);
      setWaitedFor(undefined);
    };
  }, [subject, delay]);
  return !!subject && waitedFor === subject;
}
