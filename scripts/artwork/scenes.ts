// Draws scenes with people for the partner services: a place, two people and an icon for the subject.
import { ACCENT, ACCENT_SHADE, ACCENT_SOFT, CORAL, CORAL_SHADE, GREEN, LEAF, NAVY, TINT, WHITE } from "./colours";
import { box, disc, drawIcon, ellipse, libraryIcon, placed, shape, strokes } from "./draw";
import { entry } from "./greetingPictures";
import {
  coatWith,
  holdingArms,
  type Look,
  leftArm,
  person,
  rightArm,
  rightArmWithPhone,
  wavingLeftArm,
} from "./people";
import { FLOOR, HEIGHT, nightTones, places, type Tones, tones, WIDTH } from "./places";

const HEAD_TOP = 14;
const MIDDLE = 168;

/** `height` is relative to an adult. */
type Figure = Omit<Look, "arms"> & { height?: number };

const coat = { top: [WHITE, "#eceffa"], trousers: NAVY, worn: coatWith("#9fc5ee", "#d5daee") } as const;
const figures = {
  woman: { hair: "long", top: [ACCENT, ACCENT_SHADE], trousers: NAVY },
  sister: { hair: "bob", top: [CORAL, CORAL_SHADE], trousers: NAVY },
  mother: { hair: "bun", top: ["#f2b84b", "#dfa437"], trousers: NAVY },
  man: { hair: "short", top: [LEAF, "#4b9a7a"], trousers: NAVY },
  brother: { hair: "short", top: ["#4aa3d8", "#3a8fc2"], trousers: NAVY },
  grandmother: { hair: "bun", isOld: true, top: ["#b68ad6", "#a377c6"], trousers: NAVY },
  grandfather: { hair: "short", isOld: true, top: ["#6f8fd8", "#5d7dc8"], trousers: NAVY },
  child: { hair: "short", top: [CORAL, CORAL_SHADE], trousers: ACCENT, head: 1.2, height: 0.8 },
  girl: { hair: "bob", top: ["#f2a0b9", "#e48aa6"], trousers: ACCENT, head: 1.2, height: 0.8 },
  doctor: { hair: "short", ...coat },
  physician: { hair: "bun", ...coat },
  nurse: { hair: "bob", top: ["#bfe6f2", "#a6d6e6"], trousers: "#a6d6e6", worn: coatWith(WHITE, "#9ccbdc") },
} satisfies Record<string, Figure>;

export type FigureName = keyof typeof figures;

export interface Scene {
  place: keyof typeof places;
  /** The first person explains something, or cares for the second. */
  people: readonly [FigureName, FigureName];
  /** The library's icon for the subject. */
  icon: string;
  /** Selects one of the place's sets of colours in `tones`. */
  light: number;
  isNight?: boolean;
  /** Chooses the second version of the arrangement. */
  isOther: boolean;
}

/**
 * Draws a person. An adult's head begins at `top`, and a child's further down, as if both stood on the same floor. The
 * feet are below the edge of the picture.
 */
function drawFigure(name: FigureName, arms: Look["arms"], x: number, top: number, size: number): string {
  const { height = 1, ...look }: Figure = figures[name];
  const own = size * height;
  const head = top + (1 - height) * 200 * size;
  return placed(person({ ...look, arms }), x - MIDDLE * own, head - HEAD_TOP * own, own);
}

const resting = [leftArm, rightArm] as const;
const waving = [wavingLeftArm, rightArm] as const;
const withPhone = [leftArm, rightArmWithPhone] as const;

const sheet =
  box(138, 116, 60, 76, 6, NAVY) +
  box(142, 121, 52, 67, 3, WHITE) +
  disc(GREEN, 7, 154, 134) +
  strokes("M168 134H186M150 150H186M150 161H180M150 172H186", ACCENT_SOFT, 4);

const SHADOW = "#00008f18";
const soft = (x: number, y: number, rx: number) => ellipse(x, y, rx, 5, SHADOW);

const badge = (icon: string, x: number, y: number, radius: number) =>
  disc(SHADOW, radius + 3, x + 1, y + 4) +
  disc(WHITE, radius, x, y) +
  disc(TINT, radius * 0.86, x, y) +
  drawIcon(libraryIcon(icon), ACCENT, radius / 18, x, y);

const SPEECH =
  "M-30 -26H30C37 -26 42 -21 42 -14V12C42 19 37 24 30 24H-8L-24 38V24H-30C-37 24 -42 19 -42 12V-14C-42 -21 -37 -26 -30 -26Z";

const bubble = (icon: string, x: number, y: number) =>
  placed(shape(SPEECH, SHADOW), x + 1, y + 4, 1.04) +
  placed(shape(SPEECH, WHITE) + drawIcon(libraryIcon(icon), ACCENT, 1.5, 0, -1), x, y);

const table = box(-8, 168, WIDTH + 16, 40, 6, "#f6e7d6") + box(-8, 168, WIDTH + 16, 5, 2, "#e7d2ba");

const mug = (x: number, y: number, colour: string) =>
  strokes(`M${x + 16} ${y + 6}C${x + 26} ${y + 4} ${x + 26} ${y + 18} ${x + 15} ${y + 17}`, colour, 3) +
  box(x, y, 17, 23, 4, colour);

const papers = (x: number) =>
  shape(`M${x} 184L${x + 10} 172H${x + 54}L${x + 52} 184Z`, WHITE) +
  strokes(`M${x + 16} 176H${x + 46}M${x + 13} 180H${x + 38}`, ACCENT_SOFT, 2);

// ---- the arrangements ----

const alone = ({ people: [first, second], icon, isOther }: Scene) =>
  isOther
    ? badge(icon, 108, 100, 46) + drawFigure(second, waving, 238, 36, 0.86)
    : drawFigure(first, holdingArms(sheet), 226, 34, 0.88) + bubble(icon, 122, 86);

const advice = ({ people: [first, second], icon, isOther }: Scene) =>
  drawFigure(first, resting, isOther ? 258 : 86, 38, 0.74) +
  drawFigure(second, resting, isOther ? 86 : 258, 42, 0.72) +
  bubble(icon, 172, 76) +
  table +
  papers(132) +
  mug(206, 154, CORAL);

const device = (x: number, width: number) =>
  soft(x, 176, width / 2 + 4) +
  box(x - width / 2, 30, width, 146, 14, NAVY) +
  box(x - width / 2 + 6, 36, width - 12, 134, 9, WHITE);

const bottle = (x: number) =>
  soft(x + 14, 178, 20) +
  box(x + 7, 92, 14, 12, 3, NAVY) +
  box(x, 102, 28, 76, 9, "#8ecae6") +
  box(x, 126, 28, 26, 0, WHITE) +
  drawIcon(libraryIcon("heart"), CORAL, 0.7, x + 14, 139);

const tablet = (icon: string) =>
  device(172, 112) +
  disc(TINT, 33, 172, 82) +
  drawIcon(libraryIcon(icon), ACCENT, 1.9, 172, 82) +
  box(138, 126, 68, 7, 3.5, ACCENT_SOFT) +
  box(148, 140, 48, 12, 6, ACCENT) +
  bottle(256) +
  soft(68, 178, 28) +
  box(40, 160, 58, 9, 2, CORAL) +
  box(44, 169, 52, 9, 2, ACCENT) +
  mug(58, 137, GREEN);

/** Draws a phone, and three of the app's cards beside it. */
const phone = (icon: string) =>
  device(98, 84) +
  disc(TINT, 26, 98, 84) +
  drawIcon(libraryIcon(icon), ACCENT, 1.5, 98, 84) +
  box(72, 124, 52, 6, 3, ACCENT_SOFT) +
  box(78, 138, 40, 10, 5, ACCENT) +
  [icon, "calendar-check", "heart"]
    .map((name, index) => placed(entry(name)([300, 84]), 158 + (index % 2) * 12, 42 + index * 40, 0.42))
    .join("");

const closeUp = ({ icon, isOther }: Scene) => table + (isOther ? phone(icon) : tablet(icon));

const together = ({ people: [first, second], icon, isOther }: Scene) =>
  isOther
    ? drawFigure(first, resting, 160, 44, 0.78) + drawFigure(second, withPhone, 236, 50, 0.76) + badge(icon, 70, 84, 34)
    : drawFigure(first, resting, 114, 44, 0.78) +
      drawFigure(second, withPhone, 190, 50, 0.76) +
      badge(icon, 276, 78, 34);

/** Leaves the left half free for a text. */
const aside = ({ people: [first, second] }: Scene) =>
  drawFigure(first, resting, 226, 48, 0.74) + drawFigure(second, withPhone, 296, 52, 0.72);

const arrangements = { alone, advice, closeUp, together, aside };
export type Arrangement = keyof typeof arrangements;

function coloursOf({ place, light, isNight }: Scene): Tones {
  const choice = tones[place];
  const colours = (isNight && nightTones[place]) || (choice[light % choice.length] ?? choice[0]);
  if (!colours) throw new Error(`"${place}" has no colours`);
  return colours;
}

export const drawScene = (arrangement: Arrangement, scene: Scene): string =>
  places[scene.place](coloursOf(scene)) + arrangements[arrangement](scene);

/**
 * The size of pictures for the app's first screen. The screen shows their full height, and cuts off the sides that
 * don't fit. On the smallest phone, the header covers the upper third and the text the lower half.
 */
export const POSTER_SIZE = { width: 570, height: 460 };
const ZOOM = POSTER_SIZE.width / WIDTH;
const GROUND = 380;
const HEADS = 152;

/** Keeps heads below the header, even those with a bun. */
const drawPosterFigure = (name: FigureName, arms: Look["arms"], x: number) =>
  drawFigure(name, arms, x, figures[name].hair === "bun" ? HEADS + 24 : HEADS, 1.08);

function posterPeople(arrangement: Arrangement, { people: [first, second], icon, isOther }: Scene): string {
  if (arrangement !== "alone") {
    return drawPosterFigure(first, resting, 213) + drawPosterFigure(second, withPhone, 353) + badge(icon, 284, 270, 31);
  }
  return isOther
    ? badge(icon, 196, 262, 40) + drawPosterFigure(second, waving, 338)
    : drawPosterFigure(first, holdingArms(sheet), 326) + bubble(icon, 206, 206);
}

export function drawPoster(arrangement: Arrangement, scene: Scene): string {
  const colours = coloursOf(scene);
  const [wall, , floor] = colours;
  return (
    box(0, 0, POSTER_SIZE.width, GROUND, 0, wall) +
    box(0, GROUND, POSTER_SIZE.width, POSTER_SIZE.height - GROUND, 0, floor) +
    placed(places[scene.place](colours), 0, GROUND - ZOOM * FLOOR, ZOOM) +
    posterPeople(arrangement, scene)
  );
}

/** The size of a whole scene, large enough to be sharp on every phone. */
export const SCENE_SIZE = { width: 3 * WIDTH, height: 3 * HEIGHT, canvas: `0 0 ${WIDTH} ${HEIGHT}`, isScene: true };
