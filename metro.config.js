const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { getTransformOptions } = config.transformer;

// Evaluate a module when it is first used instead of at start-up.
config.transformer.getTransformOptions = async (...parameters) => {
  const options = await getTransformOptions(...parameters);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// Web builds inline the build configuration, and Metro's cache doesn't notice when it changes.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra.configuration);

module.exports = config;
