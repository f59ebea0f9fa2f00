// Turns HTML from the configuration into a document in which no script runs.
import { buildSetting } from "../device/buildSettings";
import { fontScale } from "../device/os";

const POLICY = [
  "default-src 'none'",
  "img-src http: https: data:",
  "media-src http: https: data:",
  "font-src http: https: data:",
  "style-src 'unsafe-inline' http: https:",
  "base-uri 'none'",
  "form-action 'none'",
].join("; ");

/** The app's own texts don't grow more than this either. */
const MAX_ZOOM = 1.2;

/** In percent. */
export const systemTextZoom = (): number => 100 * Math.min(fontScale(), MAX_ZOOM);

/** The policy must come first in the page, because it doesn't apply to anything before it. */
export function htmlDocument(html: string, style = ""): string {
  const font = buildSetting("WEB_FONT_URL");
  const head = [
    `<meta http-equiv="Content-Security-Policy" content="${POLICY}">`,
    '<meta name="viewport" content="width=device-width, initial-scale=1">',
    style && `<style>${style}</style>`,
  ].join("");
  // The style sheet comes last, because nothing after it is shown until it has loaded.
  const fonts = font && `<link rel="stylesheet" href="${encodeURI(font)}">`;
  return `<!doctype html>${head}${html.replace(/^\s*<!doctype[^>]*>/i, "")}${fonts}`;
}

/** Returns true for links that would run a script. */
export const isScriptLink = (url: string): boolean => /^javascript:/i.test(url);
