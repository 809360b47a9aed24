// Stands empty, so it loads but has no settings to give.
module.exports = {};
