// The product's features and the samples. Whether any of them loads is up to the configuration.
import { defineFeature } from "@/framework/defineFeature";
import type { FeatureEntry, ModuleList } from "@/framework/featureIndex";
import { reducerRegistry } from "@/framework/registries";
import { moduleList as product } from "@/src/modules/moduleList";

/** Keeps its settings and nothing else, until the feature itself exists. */
function bare(name: string): [name: string, entry: FeatureEntry] {
  const { appendServerConfig, configReducer } = defineFeature(name);
  const init = () => reducerRegistry.register(name, "config", configReducer);
  return [name, { load: () => ({ init, appendServerConfig }) }];
}

const samples: [name: string, entry: FeatureEntry][] = [
  bare("vimo-eb"),
  ["sample", { load: () => require("@/e2e/samples") }],
  ["sample-web-pages", { load: () => require("@/e2e/samples/webPages") }],
  ["sample-broken", { load: () => require("@/e2e/samples/brokenFeature") }],
  ["sample-failing-workflow", { load: () => require("@/e2e/samples/failingWorkflow") }],
];

export const moduleList: ModuleList = new Map([...product, ...samples]);
