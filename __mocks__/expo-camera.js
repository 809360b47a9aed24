// The package needs a phone to load. This camera is allowed and ready at once.
const { Component } = require('react');

class CameraView extends Component {
  componentDidMount() {
    this.props.onCameraReady?.();
  }
  async takePictureAsync() {
    return { uri: 'file:///cache/Camera/selfie.jpg' };
  }
  async pausePreview() {}
  async resumePreview() {}
  render() {
    return null;
  }
}

const granted = async () => ({ granted: true });

module.exports = {
  CameraView,
  Camera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
};
