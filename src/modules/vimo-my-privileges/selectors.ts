import type { RootState } from "@/framework/state";

/** The selected tab of the privileges list. */
export const getTabState = (state: RootState): string => state["vimo-my-privileges"]?.privileges?.tabState ?? "";
