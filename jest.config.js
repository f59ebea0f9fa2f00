// Unit tests run the browser's files in a small stand-in for a browser.
const preset = require("jest-expo/web/jest-preset");
const { buildSettings } = require("./scripts/buildSettings");

module.exports = {
  ...preset,
  // Translated files hold the build settings, so a changed setting needs other files in Jest's cache.
  globals: { ...preset.globals, buildSettings: buildSettings() },
  testEnvironment: "<rootDir>/scripts/jestEnvironment.js",
  setupFilesAfterEnv: ["<rootDir>/scripts/jestSetup.ts"],
  // A busy machine takes its time to lay out screens. A test that hangs still ends.
  testTimeout: 30_000,
  testMatch: ["<rootDir>/{platform,framework,net,src,vimo-mobile-stylesheet,sandbox,scripts}/**/*.test.{ts,tsx}"],
  transformIgnorePatterns: [
    "/node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@noble|uuid|es-toolkit|hono|@hono|@prismicio|typed-redux-saga|@tanstack|react-navigation|unimodules|lottie-)[^/]*(/|$))",
  ],
};
