/*
 * Finds out a file's media type and picks a way to show it: a zoomable picture, the platform's
 * file view, or an offer to open it elsewhere. The type is fetched first, and until it is known
 * only a spinner shows. A failed request and a failed file view end in the same state, which
 * offers a retry. Nothing here leaves that state again, so the parent has to mount a new preview.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { canShowFile, FileView } from '#/platform/FileView';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { ZoomablePhoto } from '#/ui/images/ZoomablePhoto';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * In milliseconds, so 20 seconds. It limits the request for the type, not the loading in the file
 * view.
 */
const longestWait = 20_000;

/** The file's media type. A signed address is good for GET only, so this asks for the first byte. */
async function fetchType(uri: string, signal: AbortSignal): Promise<string> {
  const response = await fetch(uri, { headers: { Range: 'bytes=0-0' }, signal });
  // A server that heeds the range answers 206, one that ignores it 200. Both pass as `ok`, and the
  // body isn't read.
  if (!response.ok) throw new Error(`The file answered with ${response.status}`);
  // Parameters and capitals would break the comparisons in `FilePreview`: `Image/PNG;
  // charset=binary` becomes `image/png`.
  return (response.headers.get('Content-Type') ?? '').replace(/;.*/, '').trim().toLowerCase();
}

function Picture({ uri }: { uri: string }) {
  const [isZoomed, setZoomed] = useState(false);
  return (
    <View style={[styles.picture, { backgroundColor: Theme.useColors().black }]}>
      <ZoomablePhoto url={uri} isCurrent isZoomed={isZoomed} onZoom={setZoomed} />
    </View>
  );
}

/** In place of a file that doesn't show. With `onRetry` it is one that failed to load. */
function OpenOutside({ uri, onRetry }: { uri: string; onRetry?: () => void }) {
  // `onRetry` alone decides between the two cases: the icon, the text and whether there is a
  // second button.
  const Icon = onRetry ? Nork__UI_Icon.ExclamationMarkTriangleIcon : Nork__UI_Icon.FileTextIcon;
  return (
    <PageScrollView contentContainerStyle={styles.offer}>
      <Icon width={80} height={80} fill="secondaryLabel" stroke="none" />
      <Nork__UI_Text.Body color="secondaryLabel" style={NorkStyles.textCenter}>
        {t(`document_preview_screen.${onRetry ? 'load_failed' : 'cannot_show'}`)}
      </Nork__UI_Text.Body>
      <Nork__UI_Button.PrimaryButton
        text={t('document_preview_screen.open_file')}
        onPress={() => void InAppBrowserBinding.openOutside(uri)}
      />
      {onRetry && <Nork__UI_Button.DoneButton buttonText={t('retry')} onPress={onRetry} />}
    </PageScrollView>
  );
}

type Props = { uri: string; title: string; onRetry: () => void };

/** Shows the file where the device can, and otherwise offers to open it. A retry is a new one of these. */
export function FilePreview({ uri: firstUri, title, onRetry }: Props) {
  // Each answer may sign the address anew, which must not take the reader back to the top.
  const [uri] = useState(firstUri);
  const [type, setType] = useState<string>();
  // A load moves on from 'loading' only, so one that is reported after a failure doesn't hide it.
  // A picture stays at 'loading', but it is returned before the spinner is reached.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  useEffect(() => {
    const request = new AbortController();
    const timer = setTimeout(() => request.abort(), longestWait);
    // The cleanup aborts the request, which then rejects. Without this flag that would count as a
    // failed file. When the timer aborts, the flag is still true, so a wait that is too long does
    // show as a failure.
    let isWanted = true;
    fetchType(uri, request.signal)
      .then(setType, () => isWanted && setState('failed'))
      .finally(() => clearTimeout(timer));
    return () => {
      isWanted = false;
      request.abort();
    };
  }, [uri]);

  // Comes first, because the file view can fail after the type is known.
  if (state === 'failed') return <OpenOutside uri={uri} onRetry={onRetry} />;
  // Pictures are taken out before the file view is asked. `image/jpg` and `image/jpeg` both match,
  // while `image/heic` goes on to `canShowFile`.
  if (type !== undefined && /^image\/(png|jpe?g|gif|webp|avif|svg\+xml)$/.test(type))
    return <Picture uri={uri} />;
  // Nothing failed here, so there is no retry to offer.
  if (type !== undefined && !canShowFile(type)) return <OpenOutside uri={uri} />;
  return (
    <View style={NorkStyles.flex}>
      {type && (
        <FileView
          uri={uri}
          type={type}
          title={title}
          onLoad={() => setState((before) => (before === 'loading' ? 'loaded' : before))}
          onFailure={() => setState('failed')}
        />
      )}
      {state === 'loading' && (
        <View style={[NorkStyles.center, styles.loader]}>
          <Nork__UI_LoadingSpinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, overflow: 'hidden' },
  loader: { position: 'absolute', width: '100%', height: '70%', pointerEvents: 'none' },
  offer: { alignItems: 'center', gap: Spacing.s6, paddingHorizontal: 40, paddingTop: 50, paddingBottom: 100 },
});
