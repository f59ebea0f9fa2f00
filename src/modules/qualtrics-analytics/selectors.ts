import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import type { SurveyConfig } from "./types";

const QUALTRICS_LANGUAGE = { EN: "EN", ZH: "ZH-T" } as const;

const config = (state: RootState): SurveyConfig => state["qualtrics-analytics"]?.config ?? emptyRecord;

export const getQualtricsInitState = (state: RootState): boolean | null =>
  state["qualtrics-analytics"]?.["qualtrics-analytics"]?.init ?? null;

export const getQualtricsLanguage = (state: RootState): string =>
  getLanguage(state) === "zh" ? QUALTRICS_LANGUAGE.ZH : QUALTRICS_LANGUAGE.EN;

/** Ignores inherited properties such as "constructor": names come from links, and paths from web pages. */
function ownProperty<T>(record: Readonly<Record<string, T>> | undefined, name: string): T | undefined {
  return record && Object.hasOwn(record, name) ? record[name] : undefined;
}

/** Returns the id of a named intercept in the customer's language. */
export function getInterceptId(state: RootState, interceptName: string): string | undefined {
  const id = ownProperty(config(state).interceptIdMapping, interceptName);
  return typeof id === "string" ? id : ownProperty(id, getLanguage(state));
}

export const getCurrentScreenAutoIntercepts = (state: RootState, path: string): readonly string[] =>
  ownProperty(config(state).autoInterceptScreenMapping, path) ?? emptyList;
