/** Labels of icons break their lines. Chinese has no blanks between words. */
export const inOneLine = (text: string, language: string): string =>
  text.replace(/\r\n|\r|\n/g, language === "en" ? " " : "");
