// Without the native module the package doesn't even load. Its views stand in the tree under their names.
module.exports = {
  __esModule: true,
  default: 'GoogleMap',
  Marker: 'GoogleMap.Marker',
  Circle: 'GoogleMap.Circle',
  PROVIDER_GOOGLE: 'google',
};
