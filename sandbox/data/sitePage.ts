import type { Texts } from "./configuration";
import type { FormName } from "./forms";
import type { StoryName } from "./stories";

export interface PageButton {
  label: Texts;
  /** A number ("tel:…"), another page of the site ("/clinics"), or a link of the app without its scheme. */
  to: string;
}

/** What a page of the insurer's site says, and what customers can do there. */
export interface SitePage {
  /** Its picture. */
  story?: StoryName;
  title: Texts;
  text: Texts;
  facts?: readonly (readonly [what: Texts, it: Texts])[];
  points?: readonly Texts[];
  form?: FormName;
  /** In place of the form's own. */
  send?: Texts;
  buttons?: readonly PageButton[];
}
