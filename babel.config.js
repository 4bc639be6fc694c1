module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the code at each `import()`; Jest runs CommonJS and knows only `require`.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
