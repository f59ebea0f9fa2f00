/** Sends a system event to the app, by its name in React Native. */
export function emit(event: string, data?: unknown): void {
  // Loaded at each call, since each simulated process of the app has its own copy of React Native.
  const { DeviceEventEmitter }: typeof import("react-native") = require("react-native");
  DeviceEventEmitter.emit(event, data);
}
