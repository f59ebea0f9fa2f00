// Uses the app's packages, which are in the repository's root, and the app's bundler settings.
const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const app = require("../../metro.config");

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.join(__dirname, "../../node_modules")];
config.transformer.getTransformOptions = app.transformer.getTransformOptions;

module.exports = config;
