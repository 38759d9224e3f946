/** Tests know no `import()`: this asks the transform of modules to make it a `require`. */
const dynamicImports = () => ({
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [dynamicImports] } } };
};
