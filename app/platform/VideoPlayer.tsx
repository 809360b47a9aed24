import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { crashReports } from '#/platform/crashReports';

export type VideoPlayerHandle = {
  /** Plays in the platform's full-screen player. */
  present: () => void;
};

export type VideoPlayerProps = {
  ref: Ref<VideoPlayerHandle>;
  uri: string;
  onLoad: () => void;
  /** The person has left the full-screen player. */
  onDismiss: () => void;
};

/** A video with its controls, which stands still until it is presented. */
export function VideoPlayer({ ref, uri, onLoad, onDismiss }: VideoPlayerProps) {
  const view = useRef<VideoView>(null);
  const isLoaded = useRef(false);
  const player = useVideoPlayer(uri);
  useEventListener(player, 'statusChange', ({ status }) => {
    // The player is ready anew after each jump.
    if (status !== 'readyToPlay' || isLoaded.current) return;
    isLoaded.current = true;
    onLoad();
  });
  useImperativeHandle(ref, () => ({
    present() {
      view.current?.enterFullscreen().catch(crashReports.report);
      player.play();
    },
  }));
  return (
    <VideoView ref={view} player={player} onFullscreenExit={onDismiss} style={StyleSheet.absoluteFill} />
  );
}
