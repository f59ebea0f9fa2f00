/**
 * Removes the line breaks from labels that were written for icons. Chinese has no spaces between words, so none replace
 * them.
 */
export const removeLineBreaks = (text: string, language: string): string =>
  text.replace(/\r\n|\r|\n/g, language === "en" ? " " : "");
