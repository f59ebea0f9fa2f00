// The parts of the greetings' pictures. `greetings.ts` sets the canvas size of each.
import {
  ACCENT,
  ACCENT_SHADE,
  ACCENT_SOFT,
  CORAL,
  CORAL_SHADE,
  GREEN,
  GREEN_SHADE,
  LEAF,
  LEAF_LIGHT,
  NAVY,
  TINT,
  WHITE,
} from "./colours";
import { box, disc, drawIcon, ellipse, libraryIcon, placed, shape, strokes } from "./draw";
import { leftArm, person, rightArm, rightArmWithPhone, wavingLeftArm } from "./people";

export type Size = [width: number, height: number];
export type Draw = (size: Size) => string;

/** Draws an icon in the middle. `part` is the icon's size, relative to the largest one that fits. */
const icon =
  (name: string, color: string, part = 1): Draw =>
  ([w, h]) =>
    drawIcon(libraryIcon(name), color, (Math.min(w, h) / 24) * part, w / 2, h / 2);
const centredDisc =
  (color: string, part = 1): Draw =>
  ([w, h]) =>
    disc(color, (Math.min(w, h) / 2) * part, w / 2, h / 2);
const together =
  (...parts: Draw[]): Draw =>
  (size) =>
    parts.map((part) => part(size)).join("");

// ---- the first one: a customer who waves ----

const woman = { hair: "long", top: [ACCENT, ACCENT_SHADE], trousers: NAVY } as const;

export const customer: Draw = () =>
  disc(TINT, 168, 168, 190) + person({ ...woman, arms: [wavingLeftArm, rightArmWithPhone] });

export const lawn: Draw = ([w, h]) =>
  ellipse(w / 2, h / 2, w / 2, h / 2, GREEN) + ellipse(w / 2, h * 0.27, 84, 9, GREEN_SHADE);

export const plant: Draw = () =>
  strokes("M64 104V40M64 92C64 76 50 66 38 62M64 84C64 68 78 58 92 54", LEAF, 4) +
  shape("M64 4C82 18 82 42 64 56C46 42 46 18 64 4Z", LEAF) +
  shape("M12 44C34 40 50 52 52 74C30 76 16 64 12 44Z", LEAF_LIGHT) +
  shape("M118 36C94 32 78 46 76 68C100 70 114 56 118 36Z", LEAF_LIGHT) +
  shape("M34 98H94L88 144C87 150 84 153 78 153H50C44 153 41 150 40 144Z", CORAL) +
  box(30, 92, 68, 14, 5, CORAL_SHADE);

export const shield: Draw = () =>
  shape("M88 6L164 32V84C164 130 132 158 88 172C44 158 12 130 12 84V32Z", WHITE) +
  shape("M88 18L88 160C50 147 23 122 23 84V40Z", ACCENT) +
  shape("M88 18L153 40V84C153 122 126 147 88 160Z", ACCENT_SHADE) +
  strokes("M60 88L80 108L118 68", WHITE, 13);

export const policy: Draw = ([w, h]) =>
  box(0, 0, w, h, 14, TINT) +
  box(14, 18, 18, 18, 9, ACCENT) +
  box(42, 20, w - 56, 8, 4, ACCENT_SOFT) +
  box(14, 46, w - 28, 8, 4, ACCENT_SOFT);

export const hello: Draw = () =>
  shape("M18 0H85C95 0 103 8 103 18V40C103 50 95 58 85 58H36L14 74V58C6 56 0 49 0 40V18C0 8 8 0 18 0Z", ACCENT) +
  disc(WHITE, 6, 29, 29) +
  disc(WHITE, 6, 52, 29) +
  disc(WHITE, 6, 75, 29);

export const heart = icon("heart", CORAL);
export const pin = icon("map-marker", ACCENT);

// ---- the second one: a family at home ----

const man = { hair: "short", top: [LEAF, "#4b9a7a"], trousers: NAVY } as const;
const child = { hair: "short", top: [CORAL, CORAL_SHADE], trousers: ACCENT, head: 1.35 } as const;

/** The family in front of its house, which is a separate picture. `greetings.ts` places one over the other. */
export const family: Draw = () =>
  ellipse(325, 450, 325, 46, GREEN_SHADE) +
  placed(person({ ...woman, arms: [wavingLeftArm, rightArm] }), 78, 130, 0.84) +
  placed(person({ ...man, arms: [leftArm, rightArm] }), 284, 118, 0.87) +
  placed(person({ ...child, arms: [leftArm, rightArm] }), 225, 238, 0.58);

export const tree = (x: number, y: number, size: number) =>
  placed(
    shape("M-5 0H5V-60H-5Z", "#8a6f8f") + ellipse(0, -84, 34, 46, LEAF) + ellipse(10, -92, 20, 32, LEAF_LIGHT),
    x,
    y,
    size,
  );

export const home: Draw = () =>
  disc(GREEN, 257, 311, 257) +
  tree(92, 500, 1.9) +
  tree(536, 500, 1.6) +
  box(148, 190, 326, 320, 0, "#f6f6ff") +
  box(272, 300, 78, 210, 8, ACCENT_SOFT) +
  shape("M311 30L522 204C528 210 524 218 516 218H106C98 218 94 210 100 204Z", ACCENT) +
  shape("M311 30L522 204C528 210 524 218 516 218H311Z", ACCENT_SHADE) +
  disc(WHITE, 40, 311, 146) +
  drawIcon(libraryIcon("heart"), CORAL, 2, 311, 148);

// ---- the third one: the app ----

const card: Draw = ([w, h]) => box(0, 0, w, h, 18, TINT) + box(3, 3, w - 6, h - 6, 15, WHITE);

/** Draws a card of the app: a round icon and two lines of text. */
export const entry = (name: string): Draw =>
  together(
    card,
    ([, h]) => disc(TINT, 30, 54, h / 2) + drawIcon(libraryIcon(name), ACCENT, 1.6, 54, h / 2),
    ([w, h]) => box(100, h / 2 - 22, w - 130, 14, 7, TINT) + box(100, h / 2 + 8, (w - 130) * 0.6, 14, 7, TINT),
  );
export const phone: Draw = ([w, h]) =>
  box(4, 4, w - 8, h - 8, 44, NAVY) +
  box(18, 18, w - 36, h - 36, 32, "#f1f9f5") +
  box(w / 2 - 50, 32, 100, 16, 8, NAVY);
export const greenDisc = centredDisc(GREEN);
export const done = together(centredDisc(WHITE, 0.8), icon("check-circle", ACCENT));
export const pulse = together(card, icon("heart-pulse", ACCENT, 0.6));
export const run = together(card, icon("run", ACCENT, 0.6));
