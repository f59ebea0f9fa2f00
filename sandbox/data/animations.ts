// A Lottie record for content that moves: the sun comes up behind the hills.
const SIZE = 327;
const LENGTH = 90;

const still = (k: unknown) => ({ a: 0, k });
const unmoved = { o: still(100), r: still(0), s: still([100, 100, 100]), a: still([0, 0, 0]) };

/** From one place to another and back, so that it can go round. */
function upAndDown(x: number, low: number, high: number) {
  const ease = { o: { x: 0.4, y: 0 }, i: { x: 0.6, y: 1 } };
  const at = (t: number, y: number) => ({ ...ease, t, s: [x, y, 0] });
  return { a: 1, k: [at(0, low), at(LENGTH / 2, high), { t: LENGTH, s: [x, low, 0] }] };
}

/** A filled ellipse, or the whole canvas. */
function layer(nm: string, color: [number, number, number], size: [number, number] | undefined, place: object) {
  const form = size
    ? { ty: "el", p: still([0, 0]), s: still(size) }
    : { ty: "rc", p: still([0, 0]), s: still([SIZE, SIZE]), r: still(0) };
  const fill = { ty: "fl", c: still([...color.map((part) => part / 255), 1]), o: still(100) };
  const it = [form, fill, { ty: "tr", ...unmoved, p: still([0, 0]) }];
  return { ty: 4, nm, ip: 0, op: LENGTH, st: 0, ks: { ...unmoved, p: place }, shapes: [{ ty: "gr", it }] };
}

const layers = [
  layer("near hill", [91, 155, 176], [420, 200], still([250, 330, 0])),
  layer("far hill", [127, 182, 207], [380, 220], still([70, 320, 0])),
  layer("sun", [255, 210, 125], [84, 84], upAndDown(200, 240, 120)),
  layer("sky", [220, 235, 245], undefined, still([SIZE / 2, SIZE / 2, 0])),
];

export const animations: ReadonlyMap<string, object> = new Map([
  [
    "sunrise",
    {
      v: "5.7.5",
      nm: "sunrise",
      fr: 30,
      ip: 0,
      op: LENGTH,
      w: SIZE,
      h: SIZE,
      assets: [],
      layers: layers.map((record, index) => ({ ...record, ind: index + 1 })),
    },
  ],
]);
