// A sample Lottie animation for content: the sun rises behind hills while a person waves.
import { ACCENT, ACCENT_SHADE, GREEN, GREEN_SHADE, NAVY } from "../../scripts/artwork/colours";
import { ellipse, placed } from "../../scripts/artwork/draw";
import { tree } from "../../scripts/artwork/greetingPictures";
import { embed, unanimated } from "../../scripts/artwork/lottie";
import { person, rightArmWithPhone, wavingLeftArm } from "../../scripts/artwork/people";

const SIZE = 327;
const FRAME_COUNT = 90;

const unmoved = { o: unanimated(100), r: unanimated(0), s: unanimated([100, 100, 100]), a: unanimated([0, 0, 0]) };

/** Moves from `low` to `high` and back, so that the animation can loop. */
function upAndDown(x: number, low: number, high: number) {
  const ease = { o: { x: 0.4, y: 0 }, i: { x: 0.6, y: 1 } };
  const at = (t: number, y: number) => ({ ...ease, t, s: [x, y, 0] });
  return { a: 1, k: [at(0, low), at(FRAME_COUNT / 2, high), { t: FRAME_COUNT, s: [x, low, 0] }] };
}

/** Returns a layer with a filled ellipse. Without `size`, the colour fills the whole canvas. */
function shapeLayer(nm: string, color: [number, number, number], size: [number, number] | undefined, place: object) {
  const outline = size
    ? { ty: "el", p: unanimated([0, 0]), s: unanimated(size) }
    : { ty: "rc", p: unanimated([0, 0]), s: unanimated([SIZE, SIZE]), r: unanimated(0) };
  const fill = { ty: "fl", c: unanimated([...color.map((part) => part / 255), 1]), o: unanimated(100) };
  const it = [outline, fill, { ty: "tr", ...unmoved, p: unanimated([0, 0]) }];
  return { ty: 4, nm, ks: { ...unmoved, p: place }, shapes: [{ ty: "gr", it }] };
}

/** Returns the parts that don't move, as a picture at twice the size for sharp screens. */
function foreground() {
  const woman = person({
    hair: "long",
    top: [ACCENT, ACCENT_SHADE],
    trousers: NAVY,
    arms: [wavingLeftArm, rightArmWithPhone],
  });
  const drawing =
    ellipse(60, 330, 210, 110, "#b9e0cb") +
    ellipse(290, 340, 190, 120, GREEN_SHADE) +
    tree(36, 262, 1) +
    tree(306, 256, 0.9) +
    ellipse(163, 350, 260, 80, GREEN) +
    placed(woman, 62, 92, 0.85);
  return embed(0, placed(drawing, 0, 0, 2), 2 * SIZE, 2 * SIZE);
}

async function sunrise() {
  const layers = [
    {
      ty: 2,
      nm: "foreground",
      refId: "image_0",
      ks: { ...unmoved, s: unanimated([50, 50, 100]), p: unanimated([0, 0, 0]) },
    },
    shapeLayer("sun", [255, 210, 125], [84, 84], upAndDown(84, 250, 84)),
    shapeLayer("sky", [217, 239, 252], undefined, unanimated([SIZE / 2, SIZE / 2, 0])),
  ];
  const times = { ip: 0, op: FRAME_COUNT, st: 0 };
  return {
    v: "5.7.5",
    nm: "sunrise",
    fr: 30,
    ip: 0,
    op: FRAME_COUNT,
    w: SIZE,
    h: SIZE,
    assets: [await foreground()],
    layers: layers.map((record, index) => ({ ...times, ...record, ind: index + 1 })),
  };
}

export const animations: ReadonlyMap<string, () => Promise<object>> = new Map([["sunrise", sunrise]]);
