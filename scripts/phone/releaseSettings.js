const needed = ['STATE_PASS_PHRASE', 'API_ENDPOINT', 'API_ENDPOINT_ANDROID', 'SOCKET_ENDPOINT_ANDROID'];

/** Without these a release would install and start, but reach no server and save nothing, not even a punch. */
function checkReleaseSettings({ dev, platform }, env) {
  if (dev || platform === 'web') return;
  const missing = needed.map((name) => `EXPO_PUBLIC_${name}`).filter((name) => !env[name]?.trim());
  if (missing.length === 0) return;
  const refusal = new Error(`A release can't be built without ${missing.join(', ')}: see docs/settings.md.`);
  // The bundler prints the stack, in which the sentence would get lost.
  refusal.stack = refusal.message;
  throw refusal;
}

module.exports = { checkReleaseSettings };
