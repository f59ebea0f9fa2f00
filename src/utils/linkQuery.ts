import { deepLinkParse } from "@/framework/deepLinkParse";

/** Returns a function that reads texts from a link's query. It returns "" for a key that is missing or repeated. */
export function linkQuery(url: string): (key: string) => string {
  const { query } = deepLinkParse(url);
  return (key) => {
    const value = Object.hasOwn(query, key) ? query[key] : "";
    return typeof value === "string" ? value : "";
  };
}
