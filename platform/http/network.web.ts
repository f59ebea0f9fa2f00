// Uses the browser's online state. The other fields are those of a phone in a home network.
import { Listeners } from "../listeners";
import { markHandled } from "../markHandled";
import { getSimulatedAnswers, onPhoneEvent, onReset, recordCall } from "../simulator";
import type { Network } from "./network";

declare module "../simulator" {
  interface SimulatedAnswers {
    network: Network;
  }
  interface PhoneEvents {
    /** Without `isConnected`, the browser's own state applies again. */
    network: { isConnected?: boolean; isInternetReachable?: boolean };
  }
}

const listeners = new Listeners<Network>();
let played: { isConnected?: boolean; isInternetReachable?: boolean } = {};

/** The sandbox on the same computer needs no network. */
const isOnline = (): boolean => window.navigator.onLine || window.location.hostname === "localhost";

function current(): Network {
  const isConnected = played.isConnected ?? isOnline();
  return getSimulatedAnswers("network", {
    isConnected,
    isInternetReachable: played.isInternetReachable ?? isConnected,
    type: isConnected ? "wifi" : "none",
    ipAddress: isConnected ? "192.168.1.23" : "",
    carrier: "",
  });
}

const tell = (): void => listeners.call(current());

window.addEventListener("online", tell);
window.addEventListener("offline", tell);
onPhoneEvent("network", ({ isConnected, isInternetReachable }) => {
  played = { isConnected, isInternetReachable };
  tell();
});
onReset(() => {
  listeners.clear();
  played = {};
});

async function read(): Promise<Network> {
  recordCall("network", "network");
  return current();
}

export const isOffline = (): boolean => !current().isConnected;
export const network = (): Promise<Network> => markHandled(read());

export function onNetwork(handler: (network: Network) => void): () => void {
  let active = true;
  const stop = listeners.add(handler);
  Promise.resolve().then(() => active && handler(current()));
  return () => {
    active = false;
    stop();
  };
}
