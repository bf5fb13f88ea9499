module.exports = (api) => {
  const test = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      './config/babelDoors.js',
      // Metro turns import() into its own loader; Jest has none.
      test && '@babel/plugin-transform-dynamic-import',
    ].filter(Boolean),
  };
};
