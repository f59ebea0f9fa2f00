// Describes the simulated phone: an iPhone or a Pixel, depending on the chosen system.
import Constants from "expo-constants";
import { uuid } from "../crypto/uuid";
import { markHandled } from "../markHandled";
import { getSimulatedAnswers, recordCall } from "../simulator";
import * as plainStore from "../storage/plainStore";
import type { AppInfo, DeviceInfo } from "./device";
import { fontScale, type OperatingSystem, os } from "./os";

interface Phone {
  model: string;
  systemVersion: string;
  deviceId: string;
  brand: string;
  userAgent: string;
}

declare module "../simulator" {
  interface SimulatedAnswers {
    app: AppInfo;
    phone: Phone & { isEmulator: boolean; advertisingId: string | null };
  }
}

const PHONES: Record<OperatingSystem, Phone> = {
  ios: {
    model: "iPhone 15",
    systemVersion: "18.5",
    deviceId: "iPhone15,4",
    brand: "Apple",
    userAgent:
      "Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148",
  },
  android: {
    model: "Pixel 8",
    systemVersion: "14",
    deviceId: "shiba",
    brand: "google",
    userAgent:
      "Mozilla/5.0 (Linux; Android 14; Pixel 8; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/126.0.0.0 Mobile Safari/537.36",
  },
};

const readApp = (): AppInfo =>
  getSimulatedAnswers("app", {
    name: Constants.expoConfig?.name ?? "",
    version: Constants.expoConfig?.version ?? "",
    build: "1",
    id: "hk.jov.vimo.sit",
  });

const readPhone = () => getSimulatedAnswers("phone", { ...PHONES[os()], isEmulator: false, advertisingId: null });

export const app: AppInfo = {
  get name() {
    return readApp().name;
  },
  get version() {
    return readApp().version;
  },
  get build() {
    return readApp().build;
  },
  get id() {
    return readApp().id;
  },
};

const ID_KEY = "phone/uniqueId";

async function uniqueId(): Promise<string> {
  const kept = await plainStore.get(ID_KEY);
  if (kept) return kept;
  const id = uuid();
  await plainStore.set(ID_KEY, id);
  return id;
}

async function read(): Promise<DeviceInfo> {
  recordCall("device", "readDevice");
  const { advertisingId: _, ...phone } = readPhone();
  const { name, version, build, id } = readApp();
  return {
    ...phone,
    uniqueId: await uniqueId(),
    applicationName: name,
    readableVersion: `${version}.${build}`,
    systemName: os() === "ios" ? "iOS" : "Android",
    buildNumber: build,
    version,
    fontScale: fontScale(),
    bundleId: id,
  };
}

async function readAdvertisingId(): Promise<string | null> {
  recordCall("device", "advertisingId");
  return readPhone().advertisingId;
}

export const readDevice = (): Promise<DeviceInfo> => markHandled(read());
export const advertisingId = (): Promise<string | null> => markHandled(readAdvertisingId());
