import { mapValues } from "es-toolkit/object/mapValues";
import type { DeepLinkParts } from "@/framework/deepLinkParse";

/** The texts of an overlay, from its link's query. */
export type ModalTexts = Readonly<Partial<Record<string, string>>>;

/** Takes the first value if the link has a key more than once. */
export const modalTexts = (query: DeepLinkParts["query"]): ModalTexts => mapValues(query, (value) => [value].flat()[0]);

export const isTrue = (value: string | undefined): boolean => value === "true";

export const wholeNumber = (value: string | undefined): number | undefined =>
  value && /^\d{1,4}$/.test(value.trim()) ? Number(value) : undefined;
