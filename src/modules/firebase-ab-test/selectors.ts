import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { FirebaseABTestState } from "./types";

const test = (state: RootState): FirebaseABTestState => state["firebase-ab-test"]?.firebaseABTest ?? emptyRecord;

export const getRemoteConfigs = (state: RootState): Readonly<Record<string, string>> =>
  test(state).remoteConfigs ?? emptyRecord;
