// The two spinners as Lottie animations. Ten strokes form a ring, and the brightest one moves on clockwise every two
// frames.
import { strokes } from "./draw";
import { embed, unanimated } from "./lottie";

/**
 * The strokes, clockwise from the top. `position` is the stroke's centre on the canvas, `anchor` its centre in its
 * picture.
 */
const ring48 = [
  { size: [3, 11], position: [23.575, 6.891], anchor: [1.451, 5.29] },
  { size: [8, 10], position: [33.449, 10.099], anchor: [3.891, 4.741] },
  { size: [11, 6], position: [39.552, 18.5], anchor: [5.26, 2.795] },
  { size: [11, 6], position: [39.552, 28.882], anchor: [5.162, 2.952] },
  { size: [8, 10], position: [33.449, 37.282], anchor: [3.891, 4.742] },
  { size: [3, 11], position: [23.574, 40.491], anchor: [1.451, 5.29] },
  { size: [8, 10], position: [13.7, 37.282], anchor: [3.891, 4.74] },
  { size: [11, 6], position: [7.596, 28.882], anchor: [5.261, 2.794] },
  { size: [11, 6], position: [7.597, 18.5], anchor: [5.261, 2.796] },
  { size: [8, 10], position: [13.7, 10.1], anchor: [3.891, 4.741] },
] as const;
const ring96 = [
  { size: [6, 21], position: [47.149, 13.782], anchor: [2.901, 10.099] },
  { size: [16, 19], position: [66.899, 20.198], anchor: [7.782, 9.008] },
  { size: [21, 11], position: [79.104, 36.999], anchor: [10.042, 5.124] },
  { size: [23, 16], position: [78.362, 60.047], anchor: [10.793, 7.873] },
  { size: [16, 19], position: [66.898, 74.564], anchor: [7.783, 9.009] },
  { size: [6, 21], position: [47.148, 80.981], anchor: [2.901, 10.098] },
  { size: [16, 19], position: [27.399, 74.564], anchor: [7.782, 9.006] },
  { size: [21, 11], position: [15.193, 57.765], anchor: [10.044, 5.122] },
  { size: [21, 11], position: [15.194, 36.999], anchor: [10.044, 5.125] },
  { size: [16, 19], position: [27.4, 20.199], anchor: [7.783, 9.008] },
] as const;

const linear = { o: { x: [0.167], y: [0.167] }, i: { x: [0.833], y: [0.833] } };

function brightness(stroke: number) {
  const frames = Array.from({ length: 10 }, (_, step) => ({
    t: 2 * step,
    s: [100 - 10 * ((step - stroke + 10) % 10)],
  }));
  // The first stroke gets brighter again before the cycle ends.
  if (stroke === 0) frames.push({ t: 21.5, s: [40] }, { t: 26.5, s: [30] });
  return { a: 1, k: frames.map((frame, index) => (index < frames.length - 1 ? { ...linear, ...frame } : frame)) };
}

async function spinner(
  name: string,
  canvas: number,
  ring: typeof ring48 | typeof ring96,
  colors: [first: string, others: string],
) {
  const unit = canvas / 48;
  const half = ((10.6 - 2.9) / 2) * unit;
  const assets = ring.map(({ size: [w, h], position, anchor: [x, y] }, stroke) => {
    const [dx, dy] = [position[0] - canvas / 2, position[1] - canvas / 2];
    const [reachX, reachY] = [(half * dx) / Math.hypot(dx, dy), (half * dy) / Math.hypot(dx, dy)];
    const line = strokes(
      `M${x - reachX} ${y - reachY}L${x + reachX} ${y + reachY}`,
      colors[stroke ? 1 : 0],
      2.9 * unit,
    );
    return embed(9 - stroke, line, w, h);
  });
  const layers = ring.map(({ position, anchor }, stroke) => ({
    ddd: 0,
    ind: 10 - stroke,
    ty: 2,
    nm: `stroke ${stroke + 1}`,
    refId: `image_${9 - stroke}`,
    sr: 1,
    ks: {
      o: brightness(stroke),
      r: unanimated(0),
      p: unanimated([...position, 0]),
      a: unanimated([...anchor, 0]),
      s: unanimated([100, 100, 100]),
    },
    ao: 0,
    ip: 0,
    op: 20,
    st: 0,
    bm: 0,
  }));
  const shared = { v: "4.8.0", fr: 20, ip: 0, op: 20, w: canvas, h: canvas, nm: name, ddd: 0, markers: [] };
  return { ...shared, assets: (await Promise.all(assets)).reverse(), layers: layers.reverse() };
}

export const spinners = async () => ({
  "SectionSpinner-Native": await spinner("SectionSpinner-Native", 48, ring48, ["#ffffff", "#ffffff"]),
  "Spinner-Native": await spinner("Spinner-Native", 96, ring96, ["#00008f", "#494df4"]),
});
