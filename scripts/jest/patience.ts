// On a busy machine a screen's answers take longer than the second for which its tests would wait.
if (expect.getState().testPath?.endsWith('.tsx')) {
  // Only these pay for loading it.
  const { configure } = require('@testing-library/react-native');
  configure({ asyncUtilTimeout: 10_000 });
}
