export const splitWords = (text: string): string[] => text.trim().split(/\s+/);

/** Reads "a=b c=d" as a table. */
export const parseTable = (text: string): Map<string, string> =>
  new Map(splitWords(text).map((word) => word.split("=") as [string, string]));
