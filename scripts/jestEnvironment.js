// Adds what jsdom lacks, from Node.js.
const { TestEnvironment } = require("jest-environment-jsdom");

const borrowed = [
  "fetch",
  "Request",
  "Response",
  "Headers",
  "FormData",
  "Blob",
  "ReadableStream",
  "TransformStream",
  "TextEncoder",
  "TextDecoder",
  "structuredClone",
  "Uint8Array",
  "ArrayBuffer",
  "AbortController",
  "AbortSignal",
];

module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    for (const name of borrowed) this.global[name] = globalThis[name];
    // jsdom's own `crypto` has neither `subtle` nor `randomUUID`.
    Object.defineProperty(this.global, "crypto", { value: globalThis.crypto, configurable: true });
  }
};
