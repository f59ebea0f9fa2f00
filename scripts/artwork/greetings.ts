// The three greetings of the intro as Lottie records: pictures that fade in while they grow or move.
import { disc, named, put } from "./draw";
import { embed, still } from "./lottie";

type Point = [x: number, y: number];
type Range = [from: number, to: number];
type Draw = (size: Point) => string;

interface Layer {
  size: Point;
  draw: Draw;
  at: Point | [from: Point, to: Point];
  scale: number | Range;
  /** When it moves and grows, and when it fades in if that's another time. */
  frames: Range;
  fade?: Range;
  /** Visible only inside the mask. */
  masked?: boolean;
}

const isWay = (at: Layer["at"]): at is [Point, Point] => Array.isArray(at[0]);

function moving(from: number[], to: number[], [start, end]: Range, curves = from.length) {
  const ease = (x: number, y: number) => ({ x: Array(curves).fill(x), y: Array(curves).fill(y) });
  const first = { o: ease(0.333, 0), i: ease(0.667, 1), t: start, s: from };
  return { a: 1, k: [first, { t: end, s: to }] };
}

function transform({ size: [w, h], at, scale, frames, fade = frames }: Layer) {
  return {
    o: moving([0], [100], fade),
    r: still(0),
    // Both numbers of a place follow one curve.
    p: isWay(at) ? moving([...at[0], 0], [...at[1], 0], frames, 1) : still([...at, 0]),
    a: still([w / 2, h / 2, 0]),
    s: Array.isArray(scale)
      ? moving([scale[0], scale[0], 100], [scale[1], scale[1], 100], frames)
      : still([scale, scale, 100]),
  };
}

const points = (text: string) => text.split(" ").map((point) => point.split(",").map(Number));

/** The window through which the phone rises, with a rounded lower edge. */
const maskPath = {
  c: true,
  v: points("-280,-281 -310,-61 -226,103 -14,237 238,91 264,-183 224,-267"),
  i: points("0,0 0,0 11.922,-42.777 -192,-18 0,0 0,0 0,0"),
  o: points("0,0 0,0 -8.5,30.5 192,18 0,0 0,0 0,0"),
};
const unmoved = { a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) };
const mask = {
  ty: 4,
  nm: "mask",
  td: 1,
  ks: { ...unmoved, p: still([310, 293, 0]), a: still([0, 0, 0]), s: still([100, 100, 100]) },
  shapes: [
    {
      ty: "gr",
      it: [
        { ty: "sh", ks: still(maskPath) },
        { ty: "fl", c: still([1, 1, 1, 1]), o: still(100), r: 1 },
        { ty: "tr", ...unmoved, p: still([0, 0]), sk: still(0), sa: still(0) },
      ],
    },
  ],
};

async function greeting(nm: string, [w, h]: Point, op: number, pictures: Layer[]) {
  const assets = await Promise.all(pictures.map(({ draw, size }, index) => embed(index, draw(size), ...size)));
  const layers = pictures.flatMap((picture, index): object[] => {
    const shown = { ty: 2, refId: `image_${index}`, ks: transform(picture) };
    return picture.masked ? [mask, { ...shown, nm: "phone", tt: 1 }] : [{ ...shown, nm: "Vector Smart Object" }];
  });
  const shared = { ddd: 0, sr: 1, ao: 0, ip: 0, op: 900, st: 0, bm: 0 };
  const numbered = layers.map((layer, index) => ({ ...shared, ...layer, ind: index + 1 }));
  return { v: "5.7.5", fr: 30, ip: 0, op, w, h, nm, ddd: 0, assets, layers: numbered, markers: [] };
}

const ACCENT = "#494df4";
const NAVY = "#00008f";
const TINT = "#ededfe";
const GREEN = "#a5d8bf";

/** An icon as large as fits or a part of that, in the middle or lower by a part of the height. */
const icon =
  (name: string, color: string, part = 1, lower = 0): Draw =>
  ([w, h]) =>
    put(named(name), color, (Math.min(w, h) / 24) * part, w / 2, h * (0.5 + lower));
const round =
  (color: string, part = 1): Draw =>
  ([w, h]) =>
    disc(color, (Math.min(w, h) / 2) * part, w / 2, h / 2);
const ellipse: Draw = ([w, h]) => `<ellipse cx="${w / 2}" cy="${h / 2}" rx="${w / 2}" ry="${h / 2}" fill="${GREEN}"/>`;
const box = (x: number, y: number, w: number, h: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${radius}" fill="${fill}"/>`;
const card: Draw = ([w, h]) => box(0, 0, w, h, 18, TINT) + box(3, 3, w - 6, h - 6, 15, "#ffffff");
const together =
  (...parts: Draw[]): Draw =>
  (size) =>
    parts.map((part) => part(size)).join("");

/** A card of the app: a round mark and two lines of text. */
const entry = (name: string): Draw =>
  together(
    card,
    ([, h]) => disc(TINT, 30, 54, h / 2) + put(named(name), ACCENT, 1.6, 54, h / 2),
    ([w, h]) => box(100, h / 2 - 22, w - 130, 14, 7, TINT) + box(100, h / 2 + 8, (w - 130) * 0.6, 14, 7, TINT),
  );
const phone: Draw = ([w, h]) =>
  box(4, 4, w - 8, h - 8, 44, NAVY) +
  box(18, 18, w - 36, h - 36, 32, "#f1f9f5") +
  box(w / 2 - 50, 32, 100, 16, 8, NAVY);

const flower = icon("flower", "#f07662");
const shield = together(round(ACCENT), icon("shield-check", "#ffffff", 0.6));
const person = icon("human-greeting-variant", NAVY, 1, 0.18);
const cloud = icon("cloud", "#ffffff");
const home = together(round(GREEN), icon("home-heart", "#ffffff", 0.6, -0.12));
const people = icon("account-group", NAVY, 0.7, 0.2);
const done = together(round("#ffffff", 0.8), icon("check-circle", ACCENT));
const pulse = together(card, icon("heart-pulse", ACCENT, 0.6));
const run = together(card, icon("run", ACCENT, 0.6));

const first: Layer[] = [
  {
    size: [129, 153],
    draw: flower,
    at: [
      [315.5, 442.5],
      [455.5, 370.5],
    ],
    scale: 76.471,
    frames: [13, 22],
  },
  { size: [176, 176], draw: shield, at: [315, 508], scale: [43.182, 86.364], frames: [0, 10] },
  {
    size: [336, 424],
    draw: person,
    at: [
      [312, 356],
      [312, 276],
    ],
    scale: 85.332,
    frames: [10, 21],
  },
  { size: [556, 114], draw: ellipse, at: [310, 459], scale: [29.825, 85.965], frames: [5, 14], fade: [5, 15] },
  {
    size: [94, 74],
    draw: cloud,
    at: [
      [237, 386],
      [81, 328],
    ],
    scale: 91.489,
    frames: [0, 22],
  },
  {
    size: [103, 74],
    draw: cloud,
    at: [
      [339.5, 334],
      [535.5, 218],
    ],
    scale: 84.466,
    frames: [0, 22],
  },
  {
    size: [72, 69],
    draw: icon("heart", "#c91432"),
    at: [
      [322, 206.5],
      [426, 30.5],
    ],
    scale: 83.333,
    frames: [13, 21],
  },
  {
    size: [53, 74],
    draw: icon("map-marker", ACCENT),
    at: [
      [225.5, 280],
      [105.5, 186],
    ],
    scale: 100,
    frames: [13, 22],
  },
];
const second: Layer[] = [
  {
    size: [737, 496],
    draw: people,
    at: [
      [81.28, 239.334],
      [183.28, 155.334],
    ],
    scale: [22.323, 41.59],
    frames: [5, 16],
  },
  { size: [623, 515], draw: home, at: [165.5, 129], scale: [20.969, 41.94], frames: [0, 11] },
];
const third: Layer[] = [
  { size: [208, 207], draw: done, at: [462, 489.5], scale: [36.442, 76.826], frames: [0, 8] },
  { size: [302, 126], draw: entry("clipboard-check"), at: [317, 418], scale: [57.44, 82.837], frames: [19, 27] },
  { size: [142, 124], draw: pulse, at: [383, 299], scale: [51.851, 82.837], frames: [16, 24] },
  { size: [142, 134], draw: run, at: [250, 295], scale: [51.851, 82.837], frames: [13, 21] },
  { size: [302, 119], draw: entry("shield-check"), at: [317, 181.5], scale: [49.223, 82.837], frames: [11, 19] },
  {
    size: [390, 794],
    draw: phone,
    at: [
      [317, 484],
      [317, 358],
    ],
    scale: 83.158,
    frames: [6, 13],
    masked: true,
  },
  { size: [603, 566], draw: round(GREEN), at: [318.5, 292], scale: [56.262, 84.123], frames: [0, 8] },
];

export const greetings = async () => ({
  "greeting-slide-01": await greeting("p1", [620, 586], 23, first),
  "greeting-slide-02": await greeting("p2", [340, 293], 16, second),
  "greeting-slide-03": await greeting("p3", [620, 586], 28, third),
});
