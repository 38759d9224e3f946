/** Jest can't run `import()`: this has Babel's transform of modules turn it into a `require`. */
const dynamicImports = () => ({
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [dynamicImports] } } };
};
