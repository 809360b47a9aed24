import { type ReactNode, Suspense, use } from 'react';

type Props = { freeze: boolean; children: ReactNode };

// biome-ignore lint/suspicious/noThenProperty: a real promise would remember each render that waits for it
const never = { then() {} } as unknown as Promise<never>;

function Content({ freeze, children }: Props) {
  if (freeze) use(never);
  return children;
}

/**
 * Lets a screen that others cover stand still: `metro.config.js` puts it in the place of `react-freeze`, which throws
 * its promise. When news comes for two covered screens, React then renders them in turn, without end.
 */
export function Freeze(props: Props) {
  return (
    <Suspense>
      <Content {...props} />
    </Suspense>
  );
}
