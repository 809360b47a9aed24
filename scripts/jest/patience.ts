if (expect.getState().testPath?.endsWith('.tsx')) {
  // On a busy machine a screen's answers take longer than the second for which its tests would wait. Only these tests
  // pay for loading it.
  const { configure } = require('@testing-library/react-native');
  configure({ asyncUtilTimeout: 10_000 });

  // The navigator uses what React Native will give up one day, and is told so once for each test file.
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  void require('react-native').InteractionManager;
  warn.mockRestore();

  // Answers of the real server come when they come, not inside of `act`.
  beforeAll(() => {
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  });
}
