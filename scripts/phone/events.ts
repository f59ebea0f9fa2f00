/** An event of the system's, by the name that React Native knows. */
export function emit(event: string, data?: unknown): void {
  // The app's own copy: a new process has a new one.
  const { DeviceEventEmitter }: typeof import("react-native") = require("react-native");
  DeviceEventEmitter.emit(event, data);
}
