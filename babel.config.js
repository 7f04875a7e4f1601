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
  const isTest = api.env('test');
  return {
    // Only the phones' sheets bring code for a second thread.
    presets: [['babel-preset-expo', { 'react-compiler': { target: '19' }, web: { worklets: false } }]],
    plugins: isTest ? [importAsRequire] : [],
  };
};
