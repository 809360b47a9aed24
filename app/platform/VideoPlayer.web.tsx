import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { crashReports } from '#/platform/crashReports';
import { localFiles } from '#/platform/localFiles';
import type { VideoPlayerProps } from '#/platform/VideoPlayer';

const whole = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/**
 * The browser's own full screen would leave the phone's frame. A modal dialog fills the page instead, and shows even
 * where what lies around it is transparent.
 */
export function VideoPlayer({ ref, uri, onLoad, onDismiss }: VideoPlayerProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const video = useRef<HTMLVideoElement>(null);
  const [url, setUrl] = useState<string>();
  const [isPresented, setPresented] = useState(false);
  useEffect(() => {
    localFiles.getUrl(uri).then(setUrl, crashReports.report);
  }, [uri]);
  useImperativeHandle(ref, () => ({
    present() {
      setPresented(true);
      dialog.current?.showModal();
      // Without a recent press the browser leaves it to the person to start.
      video.current?.play().catch(() => {});
    },
  }));
  return (
    <dialog
      ref={dialog}
      aria-label="Video"
      onKeyDown={(event) => event.stopPropagation()}
      onCancel={(event) => {
        event.preventDefault();
        onDismiss();
      }}
      style={{
        ...whole,
        display: 'block',
        maxWidth: 'none',
        maxHeight: 'none',
        padding: 0,
        border: 0,
        background: '#000',
      }}
    >
      {/* biome-ignore lint/a11y/useMediaCaption: people film these themselves */}
      <video ref={video} src={url} controls onLoadedData={onLoad} style={whole} />
      {isPresented && (
        <button type="button" aria-label="Close" onClick={onDismiss} style={close}>
          ✕
        </button>
      )}
    </dialog>
  );
}

const close = {
  position: 'absolute',
  top: 12,
  left: 12,
  width: 44,
  height: 44,
  border: 0,
  borderRadius: 22,
  font: '18px system-ui',
  color: '#fff',
  background: 'rgba(0, 0, 0, 0.5)',
  cursor: 'pointer',
} as const;
