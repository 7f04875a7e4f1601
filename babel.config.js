module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { 'react-compiler': { target: '19' }, web: { worklets: false } }]],
    // Each worklet carries its own source as a text for the phones' second thread; a browser has no use for it.
    plugins: isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
  };
};
