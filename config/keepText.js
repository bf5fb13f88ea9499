const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const folder = path.join(__dirname, '../.build');
const textOf = (platform) => path.join(folder, `${platform}.js`);

/**
 * Phones are given bytecode, which runs nowhere else: `npm run phones` takes the text that it was made from. Expo
 * compiles whatever text the serializer leaves to it.
 */
exports.keepText = (config) => {
  const serialize = config.serializer.customSerializer;
  const keeping = async (entryPoint, preModules, graph, options) => {
    const { platform, customTransformOptions } = graph.transformOptions;
    if (!customTransformOptions?.bytecode) return serialize(entryPoint, preModules, graph, options);
    const transformOptions = {
      ...graph.transformOptions,
      customTransformOptions: { ...customTransformOptions, bytecode: undefined },
    };
    const bundle = await serialize(entryPoint, preModules, { ...graph, transformOptions }, options);
    const text = bundle.artifacts.find(({ type }) => type === 'js').source;
    mkdirSync(folder, { recursive: true });
    writeFileSync(textOf(platform), text);
    return bundle;
  };
  config.serializer.customSerializer = Object.assign(keeping, serialize);
  return config;
};
exports.textOf = textOf;
