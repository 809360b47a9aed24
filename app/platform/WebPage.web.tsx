import { useImperativeHandle, useRef } from 'react';
import type { WebPageProps } from '#/platform/WebPage';

type Cause = 'link' | 'back' | 'forward' | 'reload';

/**
 * A browser doesn't tell where a page of another site has gone, only that something was loaded. So each loading counts
 * as a followed link, unless one of the three buttons has caused it.
 */
export function WebPage({ ref, uri, onLoadingChange, onHistoryChange }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const steps = useRef({ at: -1, last: -1 });
  const cause = useRef<Cause>('link');

  const load = (by: Cause, start: () => void) => {
    cause.current = by;
    onLoadingChange(true);
    start();
  };
  useImperativeHandle(ref, () => ({
    // The frame's pages stand in the history of the whole window, after those that were there before.
    goBack() {
      if (steps.current.at > 0) load('back', () => window.history.back());
    },
    goForward() {
      if (steps.current.at < steps.current.last) load('forward', () => window.history.forward());
    },
    reload() {
      load('reload', () => {
        try {
          frame.current?.contentWindow?.location.reload();
        } catch {
          // Another site's page can't be told to; its first address can be opened again.
          frame.current?.contentWindow?.location.replace(uri);
        }
      });
    },
  }));

  const onLoad = () => {
    const { at, last } = steps.current;
    steps.current = {
      link: { at: at + 1, last: at + 1 },
      back: { at: at - 1, last },
      forward: { at: at + 1, last },
      reload: { at, last },
    }[cause.current];
    cause.current = 'link';
    onLoadingChange(false);
    onHistoryChange({ canGoBack: steps.current.at > 0, canGoForward: steps.current.at < steps.current.last });
  };

  // An address of the kind "javascript:" would run as a part of the application.
  if (!/^https?:/i.test(uri)) return null;
  return (
    <iframe
      ref={frame}
      title={uri}
      src={uri}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox"
      allow="fullscreen"
      onLoad={onLoad}
      style={{ flex: 1, width: '100%', border: 0, backgroundColor: '#fff' }}
    />
  );
}
