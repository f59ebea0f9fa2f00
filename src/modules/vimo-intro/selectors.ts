import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { IntroConfig } from "./types";

export const getConfig = (state: RootState): IntroConfig => state["vimo-intro"]?.config ?? emptyRecord;
