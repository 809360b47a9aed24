import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

export type FileViewProps = {
  uri: string;
  /** A media type that `canShowFile` accepts. */
  type: string;
  title: string;
  onLoad: () => void;
  onFailure: () => void;
};

/** Android's web view stays blank for a PDF. */
export const canShowFile = (type: string): boolean =>
  type === 'text/html' || type === 'text/plain' || (type === 'application/pdf' && Platform.OS === 'ios');

/** A file from the web, as large as the room there is. */
export function FileView({ uri, title, onLoad, onFailure }: FileViewProps) {
  return (
    <WebView
      source={{ uri }}
      accessibilityLabel={title}
      allowsBackForwardNavigationGestures
      pullToRefreshEnabled
      onLoad={onLoad}
      onError={onFailure}
      onHttpError={onFailure}
    />
  );
}
