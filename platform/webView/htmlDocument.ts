// Configured HTML as a document of its own, in which no script runs.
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

/** As far as the app's own texts grow. */
const MAX_ZOOM = 1.2;

/** In percent. */
export const systemTextZoom = (): number => 100 * Math.min(fontScale(), MAX_ZOOM);

/** The policy must be the first thing in the page: it doesn't hold for what stands before it. */
export function htmlDocument(html: string, style = ""): string {
  const font = buildSetting("WEB_FONT_URL");
  const head = [
    `<meta http-equiv="Content-Security-Policy" content="${POLICY}">`,
    '<meta name="viewport" content="width=device-width, initial-scale=1">',
    style && `<style>${style}</style>`,
  ].join("");
  // Nothing that stands behind it shows before it has come.
  const fonts = font && `<link rel="stylesheet" href="${encodeURI(font)}">`;
  return `<!doctype html>${head}${html.replace(/^\s*<!doctype[^>]*>/i, "")}${fonts}`;
}

/** Links are a way to run a script too. */
export const isScriptLink = (url: string): boolean => /^javascript:/i.test(url);
