module.exports = (api) => {
  const test = api.env('test');
  const phone = !test && api.caller((caller) => caller?.platform !== 'web');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      './config/babelDoors.js',
      phone && './config/leanModules.js',
      // Metro turns import() into its own loader; Jest has none.
      test && '@babel/plugin-transform-dynamic-import',
    ].filter(Boolean),
  };
};
