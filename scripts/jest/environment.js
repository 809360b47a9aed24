const { runInNewContext } = require('node:vm');
const { setFlagsFromString } = require('node:v8');
const Environment = require('@react-native/jest-preset/jest/react-native-env');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

if (process.send) {
  // Jest sends this to a worker that hasn't ended half a second after its last test. One that is only slow has nothing but
  // its pipes to Jest.
  process.once('SIGTERM', () => {
    const left = process.getActiveResourcesInfo().filter((name) => name !== 'PipeWrap');
    if (left.length > 0) console.error(`The tests have left something running: ${left.join(', ')}`);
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
