const { default: Runner } = require('jest-runner');

/**
 * Jest takes a worker for leaking that hasn't ended after half a second. On a busy machine giving its memory back takes
 * longer. One that has really leaked something says so itself (`environment.js`).
 */
module.exports = class extends Runner {
  async runTests(...args) {
    const { error } = console;
    console.error = (...texts) => {
      if (!String(texts[0]).includes('failed to exit gracefully')) error(...texts);
    };
    try {
      await super.runTests(...args);
    } finally {
      console.error = error;
    }
  }
};
