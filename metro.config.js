const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

// A release build has its settings written into the code. What was compiled with others must not come from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const cacheVersion = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

module.exports = { ...getDefaultConfig(__dirname), cacheVersion };
