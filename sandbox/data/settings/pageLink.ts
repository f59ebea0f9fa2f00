import type { Texts } from "../configuration";

/** A link to a page of the insurer's site, by its address behind the language. */
export const pageLink = (origin: string, page: string, label: Texts | string) => ({
  host: "vimo-webview",
  query: { url: `${origin}/web/\${language}/${page}`, label },
});
