/*
 * Shows a document from the web in an iframe, and tells which media types the browser can show.
 * HTML and text go to the frame by their own address, under the tightest sandbox. A PDF is fetched
 * first and reaches the frame as a blob URL, so nothing is rendered until that copy is there.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { FileViewProps } from '#/platform/FileView';

const pdf = 'application/pdf';

export const canShowFile = (type: string): boolean =>
  type === 'text/html' || type === 'text/plain' || (type === pdf && navigator.pdfViewerEnabled);

/** A browser's PDF viewer refuses to work in a sandbox. It gets a copy, whose type rules out that it runs as a page. */
function usePdfCopy(uri: string | undefined, onFailure: () => void) {
  const [copy, setCopy] = useState<string>();
  // An effect event, so that a new callback from the parent doesn't start the download again.
  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    if (!uri) return;
    const request = new AbortController();
    let url: string | undefined;
    fetch(uri, { signal: request.signal })
      .then(async (response) => {
        if (!response.ok) return fail();
        url = URL.createObjectURL(new Blob([await response.arrayBuffer()], { type: pdf }));
        setCopy(url);
      })
      .catch(() => request.signal.aborted || fail());
    // Aborting makes a pending fetch reject, which the catch passes over in silence. The blob
    // would stay in memory if its URL were not revoked.
    return () => {
      request.abort();
      if (url) URL.revokeObjectURL(url);
    };
  }, [uri]);
  return copy;
}

export function FileView({ uri, type, title, onLoad, onFailure }: FileViewProps) {
  const isPdf = type === pdf;
  const copy = usePdfCopy(isPdf ? uri : undefined, onFailure);
  if (isPdf && !copy) return null;
  return (
    <iframe
      title={title}
      src={isPdf ? `${copy}#toolbar=0&view=FitH` : uri}
      sandbox={isPdf ? undefined : ''}
      onLoad={onLoad}
      style={{ flex: 1, width: '100%', border: 0, backgroundColor: '#fff' }}
    />
  );
}
