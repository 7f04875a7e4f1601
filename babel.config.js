/** Tests run as CommonJS, which has no `import()`. */
const importAsRequire = ({ template }) => ({
  visitor: {
    Import: ({ parentPath }) =>
      parentPath.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${parentPath.node.arguments[0]}))`,
      ),
  },
});

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.env('test');
  return {
    presets: [['babel-preset-expo', { 'react-compiler': { target: '19' }, web: { worklets: false } }]],
    plugins: [
      // Each worklet carries its own source as a text for the phones' second thread; a browser has no use for it.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      ...(isTest ? [importAsRequire] : []),
    ],
  };
};
