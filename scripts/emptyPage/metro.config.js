// Uses the app's packages, which are in the repository's root, and transforms code with the app's options.
const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const app = require("../../metro.config");

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.join(__dirname, "../../node_modules")];
config.transformer.getTransformOptions = app.transformer.getTransformOptions;

module.exports = config;
