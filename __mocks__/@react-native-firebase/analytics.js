// An empty module: it loads without a phone and offers no functions.
module.exports = {};
