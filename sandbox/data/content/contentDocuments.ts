// All documents of the content service.
import { beforeLoginDocuments } from "./beforeLogin";
import type { ContentDocument, CreateDocuments, Language } from "./document";
import { events } from "./events";
import { offers } from "./offers";
import { bannerDocuments, tutorialDocuments } from "./popups";
import { promotionDocuments } from "./promotion";

/**
 * Each entry is called with the language and the origin. The two wrappers put a list and its tab
 * in front of them.
 */
const kinds: CreateDocuments[] = [
  beforeLoginDocuments,
  (...args) => promotionDocuments(events, "EVENTS_AND_CAMPAIGNS", ...args),
  (...args) => promotionDocuments(offers, "JOV_PRODUCT_OFFERS", ...args),
  tutorialDocuments,
  bannerDocuments,
];
const languages: Language[] = ["en", "zh"];

export interface ServedDocument extends ContentDocument {
  id: string;
  lang: Language;
}

/**
 * Groups the documents by language, then by kind. Ids stay unique only while no two kinds use the
 * same uid, since the type isn't part of the id.
 */
export const contentDocuments = (origin: string): ServedDocument[] =>
  languages.flatMap((lang) =>
    kinds.flatMap((documents) =>
      documents(lang, origin).map((document) => ({ ...document, lang, id: `${document.uid}.${lang}` })),
    ),
  );
