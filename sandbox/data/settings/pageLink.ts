import type { Texts } from "../configuration";

/** Returns a link to a page of the insurer's site. `page` is the part of its address after the language. */
export const pageLink = (origin: string, page: string, label: Texts | string) => ({
  host: "vimo-webview",
  query: { url: `${origin}/web/\${language}/${page}`, label },
});

/** Returns the same link as strings, for settings that accept no records. */
export function pageLinkTexts(origin: string, page: string, label: Texts): Texts {
  const text = (language: keyof Texts) =>
    `vivuzizersit://vimo-webview?${new URLSearchParams({ url: `${origin}/web/${language}/${page}`, label: label[language] })}`;
  return { en: text("en"), zh: text("zh") };
}
