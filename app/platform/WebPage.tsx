/*
 * Shows a web page in the native web view and lets the parent steer it. Commands go down through
 * the ref; loading and history come back through the two callbacks. Nothing is remembered here, so
 * a parent that wants to enable its buttons has to keep the last history it was given.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

export type WebPageHandle = { goBack: () => void; goForward: () => void; reload: () => void };

type WebPageHistory = { canGoBack: boolean; canGoForward: boolean };

export type WebPageProps = {
  ref: Ref<WebPageHandle>;
  uri: string;
  onLoadingChange: (isLoading: boolean) => void;
  onHistoryChange: (history: WebPageHistory) => void;
};

/** A page of the web inside the application, as large as the room there is. */
export function WebPage({ ref, uri, onLoadingChange, onHistoryChange }: WebPageProps) {
  const view = useRef<WebView>(null);
  // While no web view is mounted, these calls do nothing.
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <WebView
      ref={view}
      source={{ uri }}
      allowsBackForwardNavigationGestures
      pullToRefreshEnabled
      onLoadStart={() => onLoadingChange(true)}
      onLoadEnd={() => onLoadingChange(false)}
      onNavigationStateChange={({ canGoBack, canGoForward }) => onHistoryChange({ canGoBack, canGoForward })}
    />
  );
}
