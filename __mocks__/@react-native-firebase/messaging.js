// Loads without a phone; whatever is taken from it is undefined.
module.exports = {};
