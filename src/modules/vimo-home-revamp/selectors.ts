import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { ReadStateEntry } from "@/src/utils/redDots";

export const getReadState = (state: RootState): readonly ReadStateEntry[] =>
  state["vimo-home-revamp"]?.features?.readState?.features ?? emptyList;

export const getReadStateIsLoaded = (state: RootState): boolean =>
  state["vimo-home-revamp"]?.features?.readStateIsLoaded ?? false;
