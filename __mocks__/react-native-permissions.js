// Hands over the mock that the package itself brings along.
module.exports = require('react-native-permissions/mock');
