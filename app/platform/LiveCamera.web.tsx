/*
 * Plays the part of the phone's camera in a browser: a choice in the panel selects the machine's
 * live video, a still picture or one of the failures. The choice decides whether a stream is
 * opened, and both together decide what is rendered and which status the parent hears. A picture
 * is taken from the element on the screen, cut to a square and handed to `localFiles`.
 */
import { useEffect, useImperativeHandle, useRef, useState, useSyncExternalStore } from 'react';
import type { LiveCameraProps } from '#/platform/LiveCamera';
import { localFiles } from '#/platform/localFiles';
import { panel } from '#/platform/panel.web';

const side = 640;
const whole = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' } as const;

const room = `<path d="M0 0h100v100H0z" fill="#d9c7ae"/><path d="M0 74h100v26H0z" fill="#8a6a4f"/>
  <path d="M62 14h30v34H62z" fill="#cfe8f5" stroke="#fff" stroke-width="2"/><path d="M77 14v34M62 31h30" stroke="#fff"/>
  <path d="M5 38h26v2H5z" fill="#6b4f3a"/><path d="M8 28h5v10H8zM16 25h4v13h-4zM23 31h6v7h-6z" fill="#5c8a6b"/>`;
const person = `<path d="M14 100c2-22 16-28 36-28s34 6 36 28z" fill="#3f5f8f"/><path d="M43 60h14v13a7 6 0 0 1-14 0z" fill="#c98f6b"/>
  <ellipse cx="50" cy="45" rx="16" ry="20" fill="#dda37e"/><path d="M33 46c-4-30 38-30 34 0-3-8-6-12-9-14-6 4-19 3-25 14z" fill="#3b2a22"/>
  <path d="M44 46v1M56 46v1M45 55q5 4 10 0" fill="none" stroke="#3b2a22" stroke-width="1.8" stroke-linecap="round"/>`;

/**
 * Without the encoding, the first # of a colour would end the image data and begin the URL's
 * fragment.
 */
const drawn = (facing: LiveCameraProps['facing']) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="0 0 100 100">${room}${facing === 'front' ? person : ''}</svg>`,
  )}`;

const subscribe = (listener: () => void) => panel.subscribe('camera', listener);
const getChoice = () => panel.get('camera');

/** The machine's own camera, while it is wanted. */
function useStream(isWanted: boolean, facing: LiveCameraProps['facing']) {
  const [stream, setStream] = useState<MediaStream | 'refused' | 'missing'>();
  useEffect(() => {
    if (!isWanted) return undefined;
    let isCurrent = true;
    // Being async, it also turns a missing `mediaDevices`, as on a page without a secure origin,
    // into a rejection that the catch below handles.
    const open = async () =>
      navigator.mediaDevices.getUserMedia({
        video: { facingMode: facing === 'front' ? 'user' : 'environment' },
      });
    // Never rejects: a failure becomes one of two words, so the cleanup can wait for it without a
    // catch of its own.
    const opening = open().catch(({ name }) => (name === 'NotAllowedError' ? 'refused' : 'missing'));
    opening.then((opened) => isCurrent && setStream(opened));
    // The person may answer the browser's question after this cleanup. So the tracks are stopped
    // through the promise and not through the state; otherwise the camera would stay on.
    return () => {
      isCurrent = false;
      setStream(undefined);
      opening.then((opened) => {
        if (typeof opened === 'object') for (const track of opened.getTracks()) track.stop();
      });
    };
  }, [isWanted, facing]);
  return stream;
}

/** Keeps the square in the middle of what shows. */
async function capture(source: HTMLVideoElement | HTMLImageElement, quality: number): Promise<string> {
  const [width, height] =
    source instanceof HTMLVideoElement
      ? [source.videoWidth, source.videoHeight]
      : [source.naturalWidth, source.naturalHeight];
  // The shorter side fills the square and the longer one hangs over equally at both ends. A video
  // of 1280 by 720 gets the scale 0.89, is drawn about 1138 wide, and starts at -249 from the
  // left.
  const scale = side / Math.min(width, height);
  const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side });
  const [left, top] = [(side - width * scale) / 2, (side - height * scale) / 2];
  // The preview of the front camera is mirrored by a style alone, which drawing ignores, so the
  // kept picture isn't mirrored.
  canvas.getContext('2d')?.drawImage(source, left, top, width * scale, height * scale);
  return localFiles.keep(canvas.toDataURL('image/jpeg', quality), 'jpg');
}

/** Shows what the panel is set to. A machine without a camera gets the drawn picture. */
export function LiveCamera({ ref, facing, onStatusChange }: LiveCameraProps) {
  const choice = useSyncExternalStore(subscribe, getChoice);
  const stream = useStream(choice === 'machine', facing);
  const video = useRef<HTMLVideoElement>(null);
  const image = useRef<HTMLImageElement>(null);
  // Holds the very stream or address that was loaded, not a flag. After a change it no longer
  // matches, and the status waits for the new one to load.
  const [loaded, setLoaded] = useState<unknown>();

  const isRefused = choice === 'denied' || stream === 'refused';
  // True while the stream is still opening, so the video element is already there when the effect
  // below gives it the stream.
  const isLive = choice === 'machine' && stream !== 'missing';
  const picture = typeof choice === 'object' && facing === 'front' ? choice.picture : drawn(facing);
  // Before anything has loaded, both `loaded` and the stream are undefined, and the comparison
  // alone would call that ready.
  const isReady = loaded !== undefined && loaded === (isLive ? stream : picture);
  const started = isReady ? 'READY' : 'PENDING_AUTHORIZATION';
  const status = isRefused ? 'NOT_AUTHORIZED' : choice === 'missing' ? 'NOT_AVAILABLE' : started;
  useEffect(() => onStatusChange(status), [onStatusChange, status]);
  useEffect(() => {
    if (video.current && typeof stream === 'object') video.current.srcObject = stream;
  }, [stream]);

  useImperativeHandle(ref, () => ({
    async takePicture({ quality }) {
      const source = video.current ?? image.current;
      if (!source || choice === 'broken') throw new Error('The camera gave no picture');
      // Pausing comes before drawing, so that the kept frame is the one left standing on the
      // screen.
      video.current?.pause();
      return capture(source, quality);
    },
    resumePreview: () => void video.current?.play().catch(() => {}),
  }));

  if (isRefused || choice === 'missing') return null;
  if (!isLive)
    return <img ref={image} src={picture} alt="" onLoad={() => setLoaded(picture)} style={whole} />;
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      onLoadedData={() => setLoaded(stream)}
      style={{ ...whole, transform: facing === 'front' ? 'scaleX(-1)' : undefined }}
    />
  );
}
