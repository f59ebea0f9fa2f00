// The bundler's settings: the "@/" alias, a cache that depends on the build settings, and the sample files that replace
// files of the app for demos and tests (`SAMPLES`).
const fs = require("node:fs");
const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const { buildSettings } = require("./scripts/buildSettings");

const root = __dirname;
const config = getDefaultConfig(root);
const samples = Boolean(process.env.SAMPLES);

// Metro caches transformed files with the settings inside them, so a changed setting needs a new cache.
config.cacheVersion = JSON.stringify([samples, buildSettings()]);

/** Returns the path of `e2e/instead/<path>` if that file exists, and null if it doesn't. */
function findSample(filePath) {
  const inside = path.relative(root, filePath);
  if (inside.startsWith("..") || inside.startsWith("node_modules")) return null;
  const candidate = path.join(root, "e2e/instead", inside);
  return fs.existsSync(candidate) ? candidate : null;
}

config.resolver.resolveRequest = (context, name, platform) => {
  const target = name.startsWith("@/") ? path.join(root, name.slice(2)) : name;
  const found = context.resolveRequest(context, target, platform);
  if (!samples || found.type !== "sourceFile") return found;
  const instead = findSample(found.filePath);
  // The sample itself may import the file that it replaces.
  return instead && instead !== context.originModulePath ? { type: "sourceFile", filePath: instead } : found;
};

// With inline requires, a file runs when something in it is first used, so a start only runs the code that it needs.
// This also delays a file's side effects: if the start needs them, import the file without a name. The features'
// indexes load all their imports at once, since `init` uses them all, and the customer isn't waiting then.
const features = path.join(root, "src/modules");
const indexes = fs.readdirSync(features).map((name) => path.join(features, name, "index.ts"));
const blockList = Object.fromEntries(indexes.map((index) => [index, true]));
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList } },
});

module.exports = config;
