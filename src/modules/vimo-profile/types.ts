// What the settings feature keeps on the device.

export interface UserState {
  error: object;
  customer: object;
  mdmIds: unknown[];
  /** The id under which push messages reach this installation. */
  deviceId: string;
  /** The app's language. */
  language: string;
}

declare module "@/framework/state" {
  interface PersistedState {
    "vimo-profile"?: UserState;
  }
}
