// The A/B tests' part of the state.

export interface FirebaseABTestState {
  /** The parameters of the running tests. */
  remoteConfigs?: Readonly<Record<string, string>>;
}

declare module "@/framework/state" {
  interface RootState {
    "firebase-ab-test"?: { firebaseABTest?: FirebaseABTestState };
  }
}
