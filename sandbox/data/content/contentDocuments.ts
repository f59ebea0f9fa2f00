// All that the content service holds.
import { beforeLoginDocuments } from "./beforeLogin";
import type { ContentDocument, Documents, Language } from "./document";
import { offerDocuments } from "./offers";
import { bannerDocuments, tutorialDocuments } from "./popups";

const kinds: Documents[] = [beforeLoginDocuments, offerDocuments, tutorialDocuments, bannerDocuments];
const languages: Language[] = ["en", "zh"];

export interface ServedDocument extends ContentDocument {
  id: string;
  lang: Language;
}

export const contentDocuments = (origin: string): ServedDocument[] =>
  languages.flatMap((lang) =>
    kinds.flatMap((documents) =>
      documents(lang, origin).map((document) => ({ ...document, lang, id: `${document.uid}.${lang}` })),
    ),
  );
