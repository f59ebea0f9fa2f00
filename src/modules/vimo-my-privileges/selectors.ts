import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { MyPrivilegesConfig, TabState } from "./types";

const config = (state: RootState): MyPrivilegesConfig => state["vimo-my-privileges"]?.config ?? emptyRecord;

export const getMyPrivilegesRedDotMaxCount = (state: RootState): number =>
  config(state).ui?.bottomTab?.redDotMaxCount ?? 1;
export const getMyPrivilegesOverlayRedDotMaxCount = (state: RootState): number =>
  config(state).overlay?.redDotMaxCount ?? 1;

/** The list that the tab shows. */
export const getTabState = (state: RootState): TabState | "" => state["vimo-my-privileges"]?.privileges?.tabState ?? "";
