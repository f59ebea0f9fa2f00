/*
 * Defines the sample feature once, so that its screens, its reducer and its notice share the same
 * names.
 */
import { defineFeature } from "@/framework/defineFeature";

export const { definition, appendServerConfig, configReducer } = defineFeature("sample");

export const NOTICE_ID = "sample/notice";
