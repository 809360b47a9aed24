/*
 * Draws a frame from the start of a video onto a canvas and returns it as a JPEG data address.
 */
import { localFiles } from '#/platform/localFiles';
import type { VideoFramesFacility } from '#/platform/videoFrames';

export const videoFrames: VideoFramesFacility = {
  async first(address, maxWidth) {
    const url = address.startsWith('localfile:') ? await localFiles.getUrl(address) : address;
    const video = document.createElement('video');
    await new Promise((resolve, reject) => {
      // Only after a seek is the frame certain to be decoded.
      video.onloadedmetadata = () => {
        video.currentTime = 0.001;
      };
      video.onseeked = resolve;
      video.onerror = () => reject(new Error('This video cannot be shown.'));
      // Without `crossOrigin`, a video from another server would taint the canvas and `toDataURL`
      // would throw.
      Object.assign(video, { crossOrigin: 'anonymous', muted: true, src: url ?? '' });
    });
    // Never enlarges: 1920 by 1080 with a `maxWidth` of 480 gives 0.25, so 480 by 270.
    const scale = Math.min(1, maxWidth / video.videoWidth);
    const [width, height] = [video.videoWidth * scale, video.videoHeight * scale];
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    canvas.getContext('2d')?.drawImage(video, 0, 0, width, height);
    return canvas.toDataURL('image/jpeg', 0.8);
  },
};
