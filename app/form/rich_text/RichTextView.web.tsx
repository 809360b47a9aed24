/*
 * Shows the editor's page in an iframe and stands in for the phone's web view. Calls on webviewRef
 * go into the frame as posted messages. Answers come back through the window's message event and
 * are handed to the bridge extensions of the current editor.
 */
import type { EditorBridge } from '@10play/tentap-editor';
import { useEffect, useRef } from 'react';
import type { RichTextViewProps } from '#/form/rich_text/RichTextView';

type WebViewHandle = NonNullable<EditorBridge['webviewRef']['current']>;

/** What the page finds in the phone's web view. It also lets Escape go back from within the page. */
const bridge = `<style>* { scrollbar-width: none }</style>
<script>
window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(message, '*') };
addEventListener('keydown', ({ key }) => key === 'Escape' && parent.postMessage('"back"', '*'));
</script>`;

/** The phone's page in a frame of its own, which has no access to the application. */
export function RichTextView({ editor, label }: RichTextViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(editor);
  // Runs after every render, so the listener below, which is set up once per webviewRef, still
  // finds the newest editor and its extensions.
  useEffect(() => {
    latest.current = editor;
  });
  const { webviewRef } = editor;
  useEffect(() => {
    webviewRef.current = {
      postMessage: (message: string) => frame.current?.contentWindow?.postMessage(message, '*'),
      requestFocus: () => frame.current?.focus(),
      injectJavaScript: () => {},
    } as unknown as WebViewHandle;
    const onMessage = ({ source, data }: MessageEvent) => {
      // Without allow-same-origin the frame has an opaque origin, so a message is recognised by
      // its source window instead.
      if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
      const message = JSON.parse(data);
      if (message === 'back') window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
      else {
        for (const { onEditorMessage } of latest.current.bridgeExtensions ?? [])
          onEditorMessage?.(message, latest.current);
      }
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  }, [webviewRef]);
  // The bridge goes in right after the head tag, because ReactNativeWebView has to exist before
  // the scripts in the body run.
  return (
    <iframe
      ref={frame}
      title={label}
      sandbox="allow-scripts"
      srcDoc={editor.customSource?.replace('<head>', `<head>${bridge}`)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
