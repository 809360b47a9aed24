// The package's own stand-in: always connected.
module.exports = require('@react-native-community/netinfo/jest/netinfo-mock.js');
