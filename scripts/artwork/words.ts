export const words = (text: string): string[] => text.trim().split(/\s+/);

/** Reads "a=b c=d" as a table. */
export const entries = (text: string): Map<string, string> =>
  new Map(words(text).map((word) => word.split("=") as [string, string]));
