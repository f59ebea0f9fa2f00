// Every feature of the app, in load order. A feature's code is evaluated when a configuration first names it, so
// nothing here may import an index: only `require` inside `load`, and the leaf files that start-up needs.
import type { FeatureEntry, ModuleList } from "@/framework/featureIndex";
import { registerPersistedReducer as registerSystem } from "./main/persistedReducer";
import { registerPersistedReducer as registerLogin } from "./vimo-login/persistedReducer";

const features: [name: string, entry: FeatureEntry][] = [
  ["system", { load: () => require("./main"), registerPersistedReducer: registerSystem }],
  ["app-start-failure", { load: () => require("./app-start-failure") }],
  ["vimo-webview", { load: () => require("./vimo-webview") }],
  ["vimo-login", { load: () => require("./vimo-login"), registerPersistedReducer: registerLogin }],
  ["privacy-snapshot", { load: () => require("./privacy-snapshot") }],
  ["live-chat-button", { load: () => require("./live-chat-button") }],
];

export const moduleList: ModuleList = new Map(features);
