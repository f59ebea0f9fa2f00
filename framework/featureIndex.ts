// The contract between the framework and a feature module: what its index.ts exports.
import type { Action, FeatureConfig } from "./state";

export interface FeatureIndex {
  /** Registers all that the feature offers. Runs at every load of a configuration that names it. */
  init?(config: Record<string, { config: FeatureConfig | null | undefined }>): void;
  /** Creates the action that brings the feature's settings into its state. */
  // biome-ignore lint/suspicious/noExplicitAny: each feature has settings of its own type
  appendServerConfig?(payload: any): Action;
  /** Settings that hold before any server configuration was fetched. */
  initialConfig?: FeatureConfig;
}

/** What a feature does when the customer signs out. It gives a promise where the sign-out has to wait for it. */
type OnSignOut = (() => void) | (() => Promise<unknown>);

export interface FeatureEntry {
  /** Evaluates the feature's index. Asked only when a configuration names the feature. */
  load(): FeatureIndex;
  /** Registers the feature's saved slices at start. It lies in a leaf file, so that it doesn't load the feature. */
  registerPersistedReducer?(): void;
  /** Once, while the app's code is loaded. */
  start?(): void;
  /** At each launch, once the first screen shows. */
  launched?(): void;
  /**
   * Said whether the feature is loaded or not: behind the lock it isn't. So it lies in a leaf file, too. Named inside
   * an arrow function, that file is evaluated only then.
   */
  onSignOut?: OnSignOut;
  /** What the farewell would take from him now, in a sentence. He reads it where he's asked whether he wants to leave. */
  signOutWarning?(): string | undefined;
}

/** All features in load order. A `Map`, since names come from the server. */
export type ModuleList = ReadonlyMap<string, FeatureEntry>;
