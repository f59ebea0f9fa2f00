import type { Texts } from "./configuration";
import type { FormName } from "./forms";
import type { IllustrationName } from "./illustrations";

export interface PageButton {
  label: Texts;
  /**
   * A phone number ("tel:…"), the path of a page of this site ("/clinics"), or a link of the app without its scheme.
   */
  to: string;
}

/** The content of a page of the insurer's site. */
export interface SitePage {
  /** The picture at the top. */
  illustration?: IllustrationName;
  title: Texts;
  text: Texts;
  facts?: readonly (readonly [what: Texts, it: Texts])[];
  points?: readonly Texts[];
  form?: FormName;
  /** The text of the form's button, if it isn't the usual one. */
  send?: Texts;
  buttons?: readonly PageButton[];
}
