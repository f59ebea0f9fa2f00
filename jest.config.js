// Unit tests use the web versions of the app's files, in a simulated browser. Tests named `.phone.test` use the
// versions for phones, once as Android and once as iOS. They run the real packages on simulated native modules.
const web = require("jest-expo/web/jest-preset");
const android = require("jest-expo/android/jest-preset");
const ios = require("jest-expo/ios/jest-preset");
const { buildSettings } = require("./scripts/buildSettings");

const FOLDERS = "<rootDir>/{platform,framework,net,src,vimo-mobile-stylesheet,sandbox,scripts}";
const SCRIPTS = "\\.[jt]sx?$";

/** Removes `watchPlugins`, which Jest only accepts at the top level. */
const projectOf = ({ watchPlugins, ...preset }) => preset;

const browser = {
  ...projectOf(web),
  // Transformed files contain the build settings. With the settings in `globals`, a changed setting renews Jest's
  // cache.
  globals: { ...web.globals, buildSettings: buildSettings() },
  testEnvironment: "<rootDir>/scripts/jestEnvironment.js",
  setupFilesAfterEnv: ["<rootDir>/scripts/jestSetup.ts"],
  testMatch: [`${FOLDERS}/**/!(*.phone).test.{ts,tsx}`],
  // This build of pdfkit contains its dependencies. The others import packages that are ES modules, which Jest can't
  // load.
  moduleNameMapper: { ...web.moduleNameMapper, "^pdfkit$": "<rootDir>/node_modules/pdfkit/js/pdfkit.standalone.js" },
  transformIgnorePatterns: [
    "/node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@noble|uuid|es-toolkit|hono|@hono|@prismicio|typed-redux-saga|@tanstack|react-navigation|unimodules|lottie-)[^/]*(/|$))",
  ],
};

function phone(preset) {
  const [transformer, options] = preset.transform[SCRIPTS];
  return {
    ...projectOf(preset),
    setupFilesAfterEnv: ["<rootDir>/scripts/phone/setup.ts"],
    testMatch: [`${FOLDERS}/**/*.phone.test.{ts,tsx}`],
    // Jest can't run `import()` itself.
    transform: {
      ...preset.transform,
      [SCRIPTS]: [transformer, { ...options, plugins: ["@babel/plugin-transform-dynamic-import"] }],
    },
    // Most packages publish untransformed sources for phones. These don't, and transforming them would take seconds.
    transformIgnorePatterns: [
      "/node_modules/(@babel|@jest|@microsoft|@testing-library|jest[^/]*|lodash|react|react-test-renderer|semver)/",
    ],
  };
}

module.exports = {
  // Long enough for a busy machine, which renders screens slowly. A test that hangs still ends.
  testTimeout: 30_000,
  projects: [browser, phone(android), phone(ios)],
};
