if (expect.getState().testPath?.endsWith('.tsx')) {
  // On a busy machine a screen's answers take longer than the second for which its tests would wait. Only these tests
  // pay for loading it.
  const { configure, render } = require('@testing-library/react-native');
  configure({ asyncUtilTimeout: 10_000 });

  // In the message of a failed `toBeNull` an element would be written out with all that React knows of it. That takes
  // seconds, and again each time that `waitFor` looks.
  const { createElement } = require('react');
  const { root } = render(createElement('View'));
  Object.getPrototypeOf(root).toJSON = function toJSON(this: { type: unknown }) {
    return `<${this.type}>`;
  };

  // The navigator uses what React Native will give up one day, and is told so once for each test file.
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  void require('react-native').InteractionManager;
  warn.mockRestore();

  // Answers of the real server come when they come, not inside of `act`.
  beforeAll(() => {
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  });
}
