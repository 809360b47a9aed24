const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { checkReleaseSettings } = require('./scripts/phone/releaseSettings.js');

const config = getDefaultConfig(__dirname);

// A release build has its settings written into the code. What was compiled with others must not come from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
// Nor what was compiled by another version of our Babel plugin.
const plugin = readFileSync(require.resolve('./scripts/babel/directImports.js'));
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(settings.sort()))
  .update(plugin)
  .digest('hex');

// The server saves it at each change. The application isn't built from it, and has nothing to refresh then.
config.resolver.blockList.push(/\.data[^\\/]*[\\/]company\.json$/);

/** Their loops ask for other modules thousands of times on the way to the home, and each `require` counts. */
const busy = [
  '@apollo/client/cache/inmemory/entityStore.js',
  '@apollo/client/cache/inmemory/helpers.js',
  '@apollo/client/cache/inmemory/policies.js',
  '@apollo/client/cache/inmemory/readFromStore.js',
  'graphql/language/lexer.mjs',
  'graphql/language/parser.mjs',
  'graphql/language/visitor.mjs',
];
const blockList = Object.fromEntries(busy.map((file) => [require.resolve(`./node_modules/${file}`), true]));

config.transformer.getTransformOptions = async (_entries, build) => {
  // Every way to a release comes by here: Gradle, EAS and an update over the air.
  checkReleaseSettings(build, process.env);
  // A module is loaded when something in it is first used: the first screen doesn't wait for the others.
  return { transform: { inlineRequires: { blockList } } };
};

// The package's own makes React render covered screens for ever.
const freeze = require.resolve('./app/platform/Freeze.tsx');
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === 'react-freeze' ? freeze : name, platform);

module.exports = config;
