/** 128 random bits in characters that are safe in addresses. */
function make(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

export const RandomId = { make };
