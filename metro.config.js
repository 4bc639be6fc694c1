const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { getTransformOptions } = config.transformer;

// Evaluate a module when it is first used instead of at start-up.
config.transformer.getTransformOptions = async (...parameters) => {
  const options = await getTransformOptions(...parameters);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
