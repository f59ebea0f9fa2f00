// Unit tests run the browser's files, in a small stand-in for a browser. Those that end in `.phone.test` run the
// phones' own files, once as Android and once as iOS, over a phone that is played below the packages.
const web = require("jest-expo/web/jest-preset");
const android = require("jest-expo/android/jest-preset");
const ios = require("jest-expo/ios/jest-preset");
const { buildSettings } = require("./scripts/buildSettings");

const FOLDERS = "<rootDir>/{platform,framework,net,src,vimo-mobile-stylesheet,sandbox,scripts}";
const SCRIPTS = "\\.[jt]sx?$";

/** Jest knows these plug-ins at the top only, where nobody needs them. */
const projectOf = ({ watchPlugins, ...preset }) => preset;

const browser = {
  ...projectOf(web),
  // Translated files hold the build settings, so a changed setting needs other files in Jest's cache.
  globals: { ...web.globals, buildSettings: buildSettings() },
  testEnvironment: "<rootDir>/scripts/jestEnvironment.js",
  setupFilesAfterEnv: ["<rootDir>/scripts/jestSetup.ts"],
  testMatch: [`${FOLDERS}/**/!(*.phone).test.{ts,tsx}`],
  // Its other files are modules, as are all that they need.
  moduleNameMapper: { ...web.moduleNameMapper, "^pdfkit$": "<rootDir>/node_modules/pdfkit/js/pdfkit.standalone.js" },
  transformIgnorePatterns: [
    "/node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@noble|uuid|es-toolkit|hono|@hono|@prismicio|typed-redux-saga|@tanstack|react-navigation|unimodules|lottie-)[^/]*(/|$))",
  ],
};

function phone(preset) {
  const [translator, options] = preset.transform[SCRIPTS];
  return {
    ...projectOf(preset),
    setupFilesAfterEnv: ["<rootDir>/scripts/phone/setup.ts"],
    testMatch: [`${FOLDERS}/**/*.phone.test.{ts,tsx}`],
    // Jest can't carry out `import()` itself.
    transform: {
      ...preset.transform,
      [SCRIPTS]: [translator, { ...options, plugins: ["@babel/plugin-transform-dynamic-import"] }],
    },
    // Most packages offer phones their sources. These don't, and translating them takes seconds.
    transformIgnorePatterns: [
      "/node_modules/(@babel|@jest|@microsoft|@testing-library|jest[^/]*|lodash|react|react-test-renderer|semver)/",
    ],
  };
}

module.exports = {
  // A busy machine takes its time to lay out screens. A test that hangs still ends.
  testTimeout: 30_000,
  projects: [browser, phone(android), phone(ios)],
};
