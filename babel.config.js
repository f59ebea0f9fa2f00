// Both Jest and the bundler use this configuration.
module.exports = (api) => {
  api.cache(true);
  return { presets: ["babel-preset-expo"] };
};
