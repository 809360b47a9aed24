// The package starts timers as soon as it is loaded, and a test would never end.
module.exports = { init: () => {}, captureException: () => '' };
