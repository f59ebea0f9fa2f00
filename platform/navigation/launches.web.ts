// Browser: `emit({type: "launch"})` simulates that the customer opens the app again.
import { onPhoneEvent, onReset } from "../simulator";

declare module "../simulator" {
  interface PhoneEvents {
    launch: object;
  }
}

export function onSimulatedLaunch(relaunch: () => void, reset: () => void): void {
  onPhoneEvent("launch", relaunch);
  onReset(reset);
}
