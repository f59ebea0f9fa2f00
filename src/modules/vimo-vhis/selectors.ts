import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { Leaflet } from "./types";

export const getLeafletUrlObj = (state: RootState): Readonly<Record<string, Leaflet>> =>
  state["vimo-vhis"]?.config?.leafletUrl ?? emptyRecord;
