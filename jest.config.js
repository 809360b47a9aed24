// Where the sample company lies, on every machine. In UTC a mixed-up day would pass unseen. `TEST_ZONE` takes another.
process.env.TZ = process.env.TEST_ZONE || 'America/New_York';
// Many containers say "production", and React's production build can't be tested.
process.env.NODE_ENV = 'test';

module.exports = {
  preset: 'jest-expo/android',
  testEnvironment: './scripts/jest/environment.js',
  runner: './scripts/jest/runner.js',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['./scripts/jest/setup.ts'],
  setupFilesAfterEnv: ['./scripts/jest/patience.ts'],
  testTimeout: 60_000,
  // No folder's path stands in a pattern, where it would be misread: on Windows, or with brackets as in "norvik (1)".
  roots: ['app', 'server', 'scripts', '__mocks__'],
  testMatch: ['**/*.test.{ts,tsx}'],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/app/$1',
    '^#server/(.*)$': '<rootDir>/server/$1',
    '^stacktrace-js$': '<rootDir>/scripts/jest/stackTrace.js',
  },
  // As Metro's inline requires do: a route table loads a screen's module only when the screen opens.
  transform: {
    '/app/.*/routes\\.ts$': [
      'babel-jest',
      {
        caller: { name: 'metro', bundler: 'jest', platform: 'android' },
        plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: true }]],
      },
    ],
  },
  // These are published as modules or as TypeScript and have to be compiled.
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|react-navigation|@react-navigation|@sentry/react-native|native-base|phosphor-react-native|@gorhom|@10play|@apollo|date-fns|@date-fns|posthog|rrule|libphonenumber-js|@noble|mime|figma-squircle)/?)',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};
