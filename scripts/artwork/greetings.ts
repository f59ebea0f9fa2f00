// The intro's three greetings as Lottie animations. Their pictures fade in while they grow or move.
import * as pieces from "./greetingPictures";
import { embed, unanimated } from "./lottie";

type Point = [x: number, y: number];
type Range = [from: number, to: number];

interface Layer {
  size: Point;
  draw: pieces.Draw;
  at: Point | [from: Point, to: Point];
  scale: number | Range;
  /** The frames in which the picture moves and grows. It also fades in during these, unless `fade` names others. */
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
    r: unanimated(0),
    // A position has one easing curve for all its coordinates.
    p: isWay(at) ? moving([...at[0], 0], [...at[1], 0], frames, 1) : unanimated([...at, 0]),
    a: unanimated([w / 2, h / 2, 0]),
    s: Array.isArray(scale)
      ? moving([scale[0], scale[0], 100], [scale[1], scale[1], 100], frames)
      : unanimated([scale, scale, 100]),
  };
}

const points = (text: string) => text.split(" ").map((point) => point.split(",").map(Number));

/** The phone is visible only inside this shape, which has a rounded lower edge. */
const maskPath = {
  c: true,
  v: points("-280,-281 -310,-61 -226,103 -14,237 238,91 264,-183 224,-267"),
  i: points("0,0 0,0 11.922,-42.777 -192,-18 0,0 0,0 0,0"),
  o: points("0,0 0,0 -8.5,30.5 192,18 0,0 0,0 0,0"),
};
const unmoved = { a: unanimated([0, 0]), s: unanimated([100, 100]), r: unanimated(0), o: unanimated(100) };
const mask = {
  ty: 4,
  nm: "mask",
  td: 1,
  ks: { ...unmoved, p: unanimated([310, 293, 0]), a: unanimated([0, 0, 0]), s: unanimated([100, 100, 100]) },
  shapes: [
    {
      ty: "gr",
      it: [
        { ty: "sh", ks: unanimated(maskPath) },
        { ty: "fl", c: unanimated([1, 1, 1, 1]), o: unanimated(100), r: 1 },
        { ty: "tr", ...unmoved, p: unanimated([0, 0]), sk: unanimated(0), sa: unanimated(0) },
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

const first: Layer[] = [
  {
    size: [129, 153],
    draw: pieces.plant,
    at: [
      [315.5, 442.5],
      [455.5, 370.5],
    ],
    scale: 76.471,
    frames: [13, 22],
  },
  { size: [176, 176], draw: pieces.shield, at: [315, 508], scale: [43.182, 86.364], frames: [0, 10] },
  {
    size: [336, 424],
    draw: pieces.customer,
    at: [
      [312, 356],
      [312, 276],
    ],
    scale: 85.332,
    frames: [10, 21],
  },
  { size: [556, 114], draw: pieces.lawn, at: [310, 459], scale: [29.825, 85.965], frames: [5, 14], fade: [5, 15] },
  {
    size: [94, 74],
    draw: pieces.policy,
    at: [
      [237, 386],
      [81, 328],
    ],
    scale: 91.489,
    frames: [0, 22],
  },
  {
    size: [103, 74],
    draw: pieces.hello,
    at: [
      [339.5, 334],
      [535.5, 218],
    ],
    scale: 84.466,
    frames: [0, 22],
  },
  {
    size: [72, 69],
    draw: pieces.heart,
    at: [
      [322, 206.5],
      [426, 30.5],
    ],
    scale: 83.333,
    frames: [13, 21],
  },
  {
    size: [53, 74],
    draw: pieces.pin,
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
    draw: pieces.family,
    at: [
      [81.28, 239.334],
      [183.28, 155.334],
    ],
    scale: [22.323, 41.59],
    frames: [5, 16],
  },
  { size: [623, 515], draw: pieces.home, at: [165.5, 129], scale: [20.969, 41.94], frames: [0, 11] },
];
const third: Layer[] = [
  { size: [208, 207], draw: pieces.done, at: [462, 489.5], scale: [36.442, 76.826], frames: [0, 8] },
  {
    size: [302, 126],
    draw: pieces.entry("clipboard-check"),
    at: [317, 418],
    scale: [57.44, 82.837],
    frames: [19, 27],
  },
  { size: [142, 124], draw: pieces.pulse, at: [383, 299], scale: [51.851, 82.837], frames: [16, 24] },
  { size: [142, 134], draw: pieces.run, at: [250, 295], scale: [51.851, 82.837], frames: [13, 21] },
  {
    size: [302, 119],
    draw: pieces.entry("shield-check"),
    at: [317, 181.5],
    scale: [49.223, 82.837],
    frames: [11, 19],
  },
  {
    size: [390, 794],
    draw: pieces.phone,
    at: [
      [317, 484],
      [317, 358],
    ],
    scale: 83.158,
    frames: [6, 13],
    masked: true,
  },
  { size: [603, 566], draw: pieces.greenDisc, at: [318.5, 292], scale: [56.262, 84.123], frames: [0, 8] },
];

export const greetings = async () => ({
  "greeting-slide-01": await greeting("p1", [620, 586], 23, first),
  "greeting-slide-02": await greeting("p2", [340, 293], 16, second),
  "greeting-slide-03": await greeting("p3", [620, 586], 28, third),
});
