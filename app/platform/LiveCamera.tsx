import { Camera, CameraView } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appState } from '#/platform/appState';
import { crashReports } from '#/platform/crashReports';

/** Not available is a camera that the phone lacks, or that another application has taken. */
export type CameraStatus = 'PENDING_AUTHORIZATION' | 'NOT_AUTHORIZED' | 'NOT_AVAILABLE' | 'READY';

export type CameraHandle = {
  /** Gives the address of a JPEG file on this device, and holds the preview still. The quality goes from 0 to 1. */
  takePicture: (options: { quality: number }) => Promise<string>;
  resumePreview: () => void;
};

export type LiveCameraProps = {
  ref?: Ref<CameraHandle>;
  facing: 'front' | 'back';
  onStatusChange: (status: CameraStatus) => void;
};

/** Asks once. Later it only looks whether the permission was given in the settings. */
function useIsAllowed(): boolean | undefined {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    const take = ({ granted }: { granted: boolean }) => setAllowed(granted);
    Camera.requestCameraPermissionsAsync().then(take, (error) => {
      crashReports.report(error);
      setAllowed(false);
    });
    return appState.subscribe((state) => {
      if (state === 'active') Camera.getCameraPermissionsAsync().then(take, crashReports.report);
    });
  }, []);
  return isAllowed;
}

/** A preview without sound, which fills its parent. Mount it anew to try again. */
export function LiveCamera({ ref, facing, onStatusChange }: LiveCameraProps) {
  const camera = useRef<CameraView>(null);
  const isAllowed = useIsAllowed();
  const [started, setStarted] = useState<CameraStatus>('PENDING_AUTHORIZATION');
  const status = isAllowed === false ? 'NOT_AUTHORIZED' : started;
  useEffect(() => onStatusChange(status), [onStatusChange, status]);

  useImperativeHandle(ref, () => ({
    async takePicture({ quality }) {
      const picture = await camera.current?.takePictureAsync({ quality });
      if (!picture) throw new Error('The camera gave no picture');
      camera.current?.pausePreview().catch(crashReports.report);
      return picture.uri;
    },
    resumePreview: () => void camera.current?.resumePreview().catch(crashReports.report),
  }));

  if (!isAllowed) return null;
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={facing}
      mute
      onCameraReady={() => setStarted('READY')}
      onMountError={({ message }) => {
        crashReports.report(new Error(message));
        setStarted('NOT_AVAILABLE');
      }}
    />
  );
}
