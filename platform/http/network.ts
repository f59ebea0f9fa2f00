// Reports whether the phone is connected, and how.
import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import { buildSetting } from "../device/buildSettings";
import { markHandled } from "../markHandled";

export interface Network {
  isConnected: boolean;
  isInternetReachable: boolean;
  type: "none" | "wifi" | "cellular" | "bluetooth" | "ethernet" | "wimax" | "vpn" | "other" | "unknown";
  /** "" if the phone doesn't report it. */
  ipAddress: string;
  /** "" if the phone doesn't report it. */
  carrier: string;
}

// Without this address, the library calls a third party's server to check the connection.
const reachabilityUrl = buildSetting("URL_APP_SYSTEM_STATUS_API");
NetInfo.configure({
  reachabilityUrl,
  reachabilityTest: async () => true,
  reachabilityShouldRun: () => reachabilityUrl !== "",
});

function detail(state: NetInfoState, name: string): string {
  const details: Record<string, unknown> = { ...state.details };
  const value = details[name];
  return typeof value === "string" ? value : "";
}

const read = (state: NetInfoState): Network => ({
  isConnected: state.isConnected ?? true,
  isInternetReachable: state.isInternetReachable ?? false,
  type: state.type,
  ipAddress: detail(state, "ipAddress"),
  carrier: detail(state, "carrier"),
});

export const network = (): Promise<Network> => markHandled(NetInfo.fetch().then(read));

/** Calls the handler soon with the present state, then at each change. */
export const onNetwork = (handler: (network: Network) => void): (() => void) =>
  NetInfo.addEventListener((state) => handler(read(state)));
