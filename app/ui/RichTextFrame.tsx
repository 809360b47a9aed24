/*
 * Loads one address into a view of the given size, with a spinner until it is there, and filters
 * where the page may go next.
 */
import { WebView } from 'react-native-webview';
import { Nork__UI_LoadingSpinner } from './Nork__UI_LoadingSpinner';
import { RichTextLinkMark } from './RichTextLinkMark';

export type RichTextFrameProps = { address: string; width: number; height: number };

/**
 * Sent in place of the WebView's own, so pages see a desktop browser.
 */
const userAgent =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/77.0.3865.90 Safari/537.36';

/** A web page, mostly a video, within the text. It can lead to no other application. */
export function RichTextFrame({ address, width, height }: RichTextFrameProps) {
  // An address outside the whitelist would be handed to the system to open. Whitelisting all
  // origins leaves the decision to the callback, which refuses what is neither an about: page nor
  // a web address.
  return (
    <WebView
      source={{ uri: address }}
      style={{ width, height }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) =>
        url.startsWith('about:') || RichTextLinkMark.isWebAddress(url)
      }
      allowsFullscreenVideo
      javaScriptEnabled
      domStorageEnabled
      mediaPlaybackRequiresUserAction={false}
      scalesPageToFit
      startInLoadingState
      renderLoading={() => <Nork__UI_LoadingSpinner />}
      userAgent={userAgent}
    />
  );
}
