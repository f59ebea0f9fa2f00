// Draws the header of pages that explain something: Vimo, the chat's mascot, with glasses and a sheet of paper, and the
// coloured background.
import { ACCENT, ACCENT_SOFT, CORAL, GREEN, NAVY, TINT, WHITE } from "./colours";
import { box, disc, ellipse, shape, strokes } from "./draw";

const HEAD = "M51 6C27 6 9 21 9 41C9 52 14 61 23 67L21 81L37 73C41.500 74.300 46 75 51 75C75 75 93 61 93 41S75 6 51 6Z";

const lens = (x: number) => disc(TINT, 11, x, 38) + disc(NAVY, 3.4, x, 39) + disc(WHITE, 1.2, x + 1.2, 37.6);

const sheet = [
  `<g transform="rotate(8 70 94)">${box(48.4, 66.4, 43, 51, 5.4, ACCENT_SOFT)}${box(50, 68, 38, 46, 4, WHITE)}</g>`,
  strokes("M57 82L78 85M56 91L70 93", ACCENT_SOFT, 3.4),
  disc(GREEN, 9, 80, 105),
  strokes("M75.500 105L79 108.500L85 102", NAVY, 2.6),
].join("");

export const vimoWithGlasses = [
  shape(HEAD, WHITE),
  lens(35),
  lens(65),
  strokes("M24 38a11 11 0 1 0 22 0a11 11 0 1 0 -22 0M54 38a11 11 0 1 0 22 0a11 11 0 1 0 -22 0", NAVY, 2.6),
  strokes("M46 37Q50 34 54 37M24 36L14 32M76 36L88 32", NAVY, 2.6),
  ellipse(24, 54, 5, 3, "#f9c9c0"),
  ellipse(77, 54, 5, 3, "#f9c9c0"),
  strokes("M41 55Q50 64 60 55", CORAL, 3.2),
  sheet,
].join("");

/** The background of a page's header. White text is readable everywhere on it. */
export const headerBackground = [
  `<defs><linearGradient id="b" x2="1" y2="1"><stop stop-color="${ACCENT}"/><stop offset="1" stop-color="#2a2cae"/></linearGradient></defs>`,
  '<rect width="375" height="208" fill="url(#b)"/>',
  `<g fill="${WHITE}" fill-opacity="0.07"><circle cx="330" cy="190" r="96"/><circle cx="40" cy="28" r="72"/></g>`,
].join("");
