import type { RootState } from "@/framework/state";

/** The id under which push messages reach this installation. */
export const getDeviceId = (state: RootState): string => state.persistedReducer?.["vimo-profile"]?.deviceId ?? "";
