import { mapValues } from "es-toolkit/object/mapValues";
import type { DeepLinkParts } from "@/framework/deepLinkParse";

/** What a link says of an overlay. A key that it doesn't have gives nothing. */
export type ModalTexts = Readonly<Partial<Record<string, string>>>;

/** The first value of a key that stands in the link more than once. */
export const modalTexts = (query: DeepLinkParts["query"]): ModalTexts => mapValues(query, (value) => [value].flat()[0]);

export const isSet = (value: string | undefined): boolean => value === "true";

export const wholeNumber = (value: string | undefined): number | undefined =>
  value && /^\d{1,4}$/.test(value.trim()) ? Number(value) : undefined;
