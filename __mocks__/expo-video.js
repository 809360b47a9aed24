// The package needs a phone to load: its players are the phone's own.
const { View } = require('react-native');

module.exports = {
  VideoView: View,
  useVideoPlayer: () => ({ play() {}, pause() {}, addListener: () => ({ remove() {} }) }),
};
