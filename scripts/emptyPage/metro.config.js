// The packages are those of the app, one level up, and the bundler treats them alike.
const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const app = require("../../metro.config");

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.join(__dirname, "../../node_modules")];
config.transformer.getTransformOptions = app.transformer.getTransformOptions;

module.exports = config;
