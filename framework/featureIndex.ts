// The interfaces between the framework and a feature: what the feature's `index.ts` exports, and the feature's entry in
// the list of all features.
import type { Action, FeatureConfig } from "./state";

export interface FeatureIndex {
  /** Registers everything that the feature provides. Called whenever a configuration with the feature loads. */
  init?(config: Record<string, { config: FeatureConfig | null | undefined }>): void;
  /** Creates the action that stores the feature's settings. */
  // biome-ignore lint/suspicious/noExplicitAny: each feature has settings of its own type
  appendServerConfig?(payload: any): Action;
  /** The settings before the first configuration has loaded. Only used for the features in `FIRST_FEATURES`. */
  initialConfig?: FeatureConfig;
}

/** Returns a promise if the sign-out must wait. */
type OnSignOut = (() => void) | (() => Promise<unknown>);

export interface FeatureEntry {
  /** Evaluates the feature's `index.ts` and returns its exports. */
  load(): FeatureIndex;
  /**
   * Registers the feature's saved reducers. Called at the start, even if the feature isn't loaded: keep it in a file
   * with few imports.
   */
  registerPersistedReducer?(): void;
  /** Called once, while the app's code loads. */
  start?(): void;
  /** Called at each launch, after the first screen has appeared. */
  launched?(): void;
  /**
   * Called at each sign-out, even if the feature isn't loaded. Keep its code in a file with few imports, and call it in
   * an arrow function, so that the file only loads at the sign-out.
   */
  onSignOut?: OnSignOut;
  /**
   * Returns a sentence on what the customer would lose by a sign-out now. Messages that ask for a sign-out or explain
   * one contain it.
   */
  signOutWarning?(): string | undefined;
}

/** All features in load order. A `Map`, because the server sends names to look up. */
export type ModuleList = ReadonlyMap<string, FeatureEntry>;
