// The bundler's settings: the "@/" address of our own files, the build settings as part of the
// cache's name, and the samples that stand in for product files when the app is tried or tested.
const fs = require("node:fs");
const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const { buildSettings } = require("./scripts/buildSettings");

const root = __dirname;
const config = getDefaultConfig(root);
const samples = Boolean(process.env.SAMPLES);

// Metro caches transformed files with the settings inside them, so a changed setting needs a new cache.
config.cacheVersion = JSON.stringify([samples, buildSettings()]);

/** `e2e/instead/<path>` for the product's `<path>`, if there is such a file. */
function standIn(filePath) {
  const inside = path.relative(root, filePath);
  if (inside.startsWith("..") || inside.startsWith("node_modules")) return null;
  const candidate = path.join(root, "e2e/instead", inside);
  return fs.existsSync(candidate) ? candidate : null;
}

config.resolver.resolveRequest = (context, name, platform) => {
  const target = name.startsWith("@/") ? path.join(root, name.slice(2)) : name;
  const found = context.resolveRequest(context, target, platform);
  if (!samples || found.type !== "sourceFile") return found;
  const instead = standIn(found.filePath);
  // The stand-in itself may import the file that it replaces.
  return instead && instead !== context.originModulePath ? { type: "sourceFile", filePath: instead } : found;
};

// A file is evaluated when something of it is first used. So a start pays for what it shows, not for all that the app
// can do. What a file does by itself happens that late, too: if it's needed from the start, import it without a name.
// Features' indexes are the exception: `init` uses all that they import, and they are evaluated while nobody waits.
const features = path.join(root, "src/modules");
const indexes = fs.readdirSync(features).map((name) => path.join(features, name, "index.ts"));
const blockList = Object.fromEntries(indexes.map((index) => [index, true]));
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList } },
});

module.exports = config;
