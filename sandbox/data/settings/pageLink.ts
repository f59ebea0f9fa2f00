import type { Texts } from "../configuration";

/** A link to a page of the insurer's site, by its address behind the language. */
export const pageLink = (origin: string, page: string, label: Texts | string) => ({
  host: "vimo-webview",
  query: { url: `${origin}/web/\${language}/${page}`, label },
});

/** The same where the app takes nothing but texts. */
export function pageLinkTexts(origin: string, page: string, label: Texts): Texts {
  const text = (language: keyof Texts) =>
    `vivuzizersit://vimo-webview?${new URLSearchParams({ url: `${origin}/web/${language}/${page}`, label: label[language] })}`;
  return { en: text("en"), zh: text("zh") };
}
