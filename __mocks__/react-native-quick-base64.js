// Decodes base64 with Node's `Buffer`, copied into a plain `Uint8Array`.
module.exports = { toByteArray: (text) => new Uint8Array(Buffer.from(text, 'base64')) };
