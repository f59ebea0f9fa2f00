import { deepLinkParse } from "@/framework/deepLinkParse";

/** Reads texts out of a link's query. A key that is missing or comes twice gives "". */
export function linkQuery(url: string): (key: string) => string {
  const { query } = deepLinkParse(url);
  return (key) => {
    const value = Object.hasOwn(query, key) ? query[key] : "";
    return typeof value === "string" ? value : "";
  };
}
