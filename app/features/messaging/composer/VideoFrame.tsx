/*
 * Gets a still image of a video from `videoFrames.first`, tells whether it is still being made,
 * and draws a white play triangle.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { videoFrames } from '#/platform/videoFrames';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';

const maxWidth = 720;

/** A still image of the video, if one can be made. */
function useFrame(video: string | undefined) {
  const [made, setMade] = useState<{ video: string; frame?: string }>();
  useEffect(() => {
    if (!video) return;
    let isWanted = true;
    const end = (frame?: string) => isWanted && setMade({ video, frame });
    // A failure also ends in `setMade`, only without a frame, so `generating` turns false instead
    // of staying true.
    videoFrames.first(video, maxWidth).then(end, () => end());
    return () => {
      isWanted = false;
    };
  }, [video]);
  // The result names its video, so a frame of the previous video is never returned for a new one.
  const isMade = made?.video === video;
  return { frame: isMade ? made?.frame : undefined, generating: !!video && !isMade };
}

const turned = { transform: [{ rotate: '90deg' }] };

function PlayMark({ width, height }: { width: number; height: number }) {
  return (
    <View style={turned}>
      <Nork__UI_Icon.TriangleUpFill width={width} height={height} fill="white" stroke="none" />
    </View>
  );
}

export const VideoFrame = { use: useFrame, PlayMark };
