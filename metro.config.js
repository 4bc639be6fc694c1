const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { getTransformOptions } = config.transformer;

// Evaluate a module when it is first used instead of at start-up.
config.transformer.getTransformOptions = async (...parameters) => {
  const options = await getTransformOptions(...parameters);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// Web builds inline the public config, and Metro's cache doesn't notice when it changes.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { isPublicConfig: true }).exp);

module.exports = config;
