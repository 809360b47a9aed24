module.exports = (api) => {
  const plugins = ['./scripts/babel/directImports.js'];
  if (api.caller((caller) => caller?.isDev)) plugins.push('./scripts/babel/refreshQueries.js');
  if (!api.caller((caller) => caller?.platform === 'web')) return { presets: ['babel-preset-expo'], plugins };

  // A browser runs worklets as they are, and needs no second copy of each as text. The preset can't pass that option on.
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [...plugins, ['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
