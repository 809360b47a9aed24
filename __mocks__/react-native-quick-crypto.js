// The phone's cipher offers Node's own functions.
module.exports = { ...require('node:crypto'), Buffer: require('node:buffer').Buffer };
