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
    presets: [
      [
        'babel-preset-expo',
        {
          'react-compiler': { target: '19' },
          // Only the phones' sheets bring code for a second thread.
          web: { worklets: false },
          // The linter tells of them already.
          disableDeepImportWarnings: true,
        },
      ],
    ],
    plugins: isTest ? [importAsRequire] : [],
  };
};
