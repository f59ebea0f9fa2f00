// The types of the store and of the named operations. Every feature adds its own part by declaration merging:
//   declare module "@/framework/state" {
//     interface RootState { "vimo-eb"?: { config: EbConfig } }
//     interface NamedOperations { getToken: (state: RootState) => string }
//   }

/** One branch per feature. A branch is missing while its feature isn't loaded. */
export interface RootState {
  persistedReducer?: PersistedState;
}

/** The only branch that is saved on the device. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface PersistedState {}

/** The operations that features publish in the action registry. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface NamedOperations {}

export interface Action<Payload = unknown> {
  type: string;
  payload?: Payload;
}

export type Dispatch = (action: Action) => unknown;

// biome-ignore lint/suspicious/noExplicitAny: a table of reducers holds states of every kind
export type AnyReducer = (state: any, action: any) => any;

// biome-ignore lint/suspicious/noExplicitAny: a saga may yield any effect
export type Saga = () => Generator<any, void, any>;

/** A feature's settings from the server. The framework reads `ui` of every feature. */
export interface FeatureConfig {
  ui?: { bottomTab?: { screens?: string[]; home?: { screens?: string[] } } };
  [key: string]: unknown;
}
