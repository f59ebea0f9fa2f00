// Replaces `src/modules/moduleList.ts` in builds with the samples (`metro.config.js`). Adds the sample features, which
// load only if the configuration names them.
import type { FeatureEntry, ModuleList } from "@/framework/featureIndex";
import { moduleList as product } from "@/src/modules/moduleList";

const samples: [name: string, entry: FeatureEntry][] = [
  ["sample", { load: () => require("@/e2e/samples") }],
  ["sample-web-pages", { load: () => require("@/e2e/samples/webPages") }],
  ["sample-home-sections", { load: () => require("@/e2e/samples/homeSections") }],
  ["sample-broken", { load: () => require("@/e2e/samples/brokenFeature") }],
  ["sample-failing-workflow", { load: () => require("@/e2e/samples/failingWorkflow") }],
];

export const moduleList: ModuleList = new Map([...product, ...samples]);
