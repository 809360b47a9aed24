import { ImageManipulator } from 'expo-image-manipulator';
import { createVideoPlayer } from 'expo-video';

export type VideoFramesFacility = {
  /** The address of a still image from the beginning of a video, on this device or on a server. */
  first: (video: string, maxWidth: number) => Promise<string>;
};

export const videoFrames: VideoFramesFacility = {
  async first(video, maxWidth) {
    const player = createVideoPlayer(null);
    try {
      await player.replaceAsync(video);
      const [frame] = await player.generateThumbnailsAsync([0], { maxWidth });
      if (!frame) throw new Error('The video has no frame.');
      const image = await ImageManipulator.manipulate(frame).renderAsync();
      return (await image.saveAsync({ compress: 0.8 })).uri;
    } finally {
      player.release();
    }
  },
};
