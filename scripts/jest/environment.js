const { runInNewContext } = require('node:vm');
const { setFlagsFromString } = require('node:v8');
const Environment = require('@react-native/jest-preset/jest/react-native-env');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

// Whoever has nothing left to do ends at once: clearing a large heap up takes longer than Jest waits before it warns of a
// leak. A worker that has really leaked something still has work to do, and never gets here.
process.once('beforeExit', () => process.exit());

module.exports = class extends Environment {
  async teardown() {
    await super.teardown();
    // Left to itself, a worker keeps more than a gigabyte of earlier test files, and takes half as long again.
    if (process.memoryUsage.rss() > 600_000_000) collectGarbage();
  }
};
