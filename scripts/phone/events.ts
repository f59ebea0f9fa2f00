/** Sends a system event to the app, by its name in React Native. */
export function emit(event: string, data?: unknown): void {
  // Not imported above: each process of the app has its own copy.
  const { DeviceEventEmitter }: typeof import("react-native") = require("react-native");
  DeviceEventEmitter.emit(event, data);
}
