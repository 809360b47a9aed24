const { runInNewContext } = require('node:vm');
const { setFlagsFromString } = require('node:v8');
const Environment = require('@react-native/jest-preset/jest/react-native-env');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

// Whoever has nothing left to do ends at once, without clearing up its heap.
process.once('beforeExit', () => process.exit());
if (process.send) {
  // After its last test Jest tells a worker to end that hasn't done so by itself.
  process.once('SIGTERM', () => {
    console.error(`The tests have left something running: ${process.getActiveResourcesInfo().join(', ')}`);
    process.exit();
  });
}

module.exports = class extends Environment {
  async teardown() {
    await super.teardown();
    // Left to itself, a worker keeps more than a gigabyte of earlier test files, and takes half as long again.
    if (process.memoryUsage.rss() > 600_000_000) collectGarbage();
  }
};
