/*
 * Shows the live camera and tells the screen how it is doing. LiveCamera reports a status, which
 * is kept here to choose what lies over the preview and passed on by an effect. The ref goes
 * straight through to the camera, so that the screen can take the picture.
 */
import { memo, type Ref, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusPill } from '#/features/time_clock/check_in/StatusPill';
import { t } from '#/i18n/I18n';
import { type CameraHandle, type CameraStatus, LiveCamera } from '#/platform/LiveCamera';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type ContentProps = { status: CameraStatus; toggleCameraType: () => void; retry: () => void };

/**
 * Whatever is left after the three early returns counts as a working camera, and only then is
 * there a button to switch sides.
 */
function CameraContent({ status, toggleCameraType, retry }: ContentProps) {
  if (status === 'PENDING_AUTHORIZATION')
    return <StatusPill.Loading text={t('timeclock.via_camera.loading_camera')} />;
  if (status === 'NOT_AUTHORIZED')
    return <StatusPill.Permission text={t('timeclock.via_camera.enable_camera_access')} />;
  if (status === 'NOT_AVAILABLE') {
    const icon = <Nork__UI_Icon.Refresh width={18} height={18} fill="white" stroke="none" />;
    return <StatusPill text={t('timeclock.via_camera.camera_not_available')} icon={icon} onPress={retry} />;
  }
  return (
    <View style={styles.corner}>
      <Nork__UI_Button.RoundButton
        size={44}
        accessibilityLabel={t('accessibility.switch_camera')}
        onPress={toggleCameraType}
        style={styles.switchButton}
      >
        <Nork__UI_Icon.SwitchCamera width={24} height={24} fill="white" stroke="none" />
      </Nork__UI_Button.RoundButton>
    </View>
  );
}

type Props = { ref?: Ref<CameraHandle>; setCameraStatus: (status: CameraStatus) => void };

/** Only the preview: the screen takes the picture. */
export const Nork__CheckInScreen_CameraCheckin = memo(function CameraCheckin({
  ref,
  setCameraStatus,
}: Props) {
  // Switching sides changes a prop and not the key, so the camera stays mounted.
  const [isFront, setFront] = useState(true);
  const [status, setStatus] = useState<CameraStatus>('PENDING_AUTHORIZATION');
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    setCameraStatus(status);
    // On unmounting, the screen must not keep a READY from a camera that is gone. The cleanup also
    // runs between two statuses, just before the new one is passed on.
    return () => setCameraStatus('PENDING_AUTHORIZATION');
  }, [setCameraStatus, status]);
  return (
    <View style={styles.camera}>
      <LiveCamera key={attempt} ref={ref} facing={isFront ? 'front' : 'back'} onStatusChange={setStatus} />
      <CameraContent
        status={status}
        toggleCameraType={() => setFront(!isFront)}
        retry={() => {
          // A camera that is not available still lets the worker slide, so the status goes back to
          // pending first: the slide waits for the new attempt. The new key then mounts the camera
          // afresh.
          setStatus('PENDING_AUTHORIZATION');
          setAttempt(attempt + 1);
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  camera: { flex: 1, backgroundColor: Theme.Palette.dark.gray4 },
  corner: { position: 'absolute', right: Spacing.s4, bottom: Spacing.s4 },
  switchButton: { backgroundColor: ColorTools.withAlpha(Theme.Palette.light.black, 0.4) },
});
