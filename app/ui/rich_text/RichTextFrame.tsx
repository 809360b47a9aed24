import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { RichTextLinkMark } from '#/ui/rich_text/RichTextLinkMark';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { NorkStyles } from '#/ui/theme/NorkStyles';

export type RichTextFrameProps = { address: string; width: number; height: number };

const userAgent =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/77.0.3865.90 Safari/537.36';

/** A web page, mostly a video, within the text. It can lead to no other application. */
export function RichTextFrame({ address, width, height }: RichTextFrameProps) {
  return (
    <View style={{ width, height }}>
      <WebView
        source={{ uri: address }}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) =>
          url.startsWith('about:') || RichTextLinkMark.isWebAddress(url)
        }
        // A window of its own would not ask the line above.
        setSupportMultipleWindows={false}
        allowsFullscreenVideo
        javaScriptEnabled
        domStorageEnabled
        mediaPlaybackRequiresUserAction={false}
        scalesPageToFit
        startInLoadingState
        renderLoading={() => <Nork__UI_LoadingSpinner containerStyle={styles.loading} />}
        userAgent={userAgent}
      />
    </View>
  );
}

const styles = StyleSheet.create({ loading: { ...StyleSheet.absoluteFill, ...NorkStyles.center } });
