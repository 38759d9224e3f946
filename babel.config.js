/** Jest can't run `import()`: this makes Babel's module transform turn it into a `require`. */
const dynamicImports = () => ({
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [dynamicImports] } } };
};
