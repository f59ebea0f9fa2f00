// Backgrounds for the pictures of partner services, on a canvas of 343 by 200. The floor begins at `FLOOR`.
import { ACCENT, ACCENT_SOFT, CORAL, GREEN, GREEN_SHADE, LEAF, LEAF_LIGHT, NAVY, TINT, WHITE } from "./colours";
import { box, disc, drawIcon, ellipse, libraryIcon, placed, shape, strokes } from "./draw";
import { plant, tree } from "./greetingPictures";

export const WIDTH = 343;
export const HEIGHT = 200;
export const FLOOR = 158;

/** The colours of the wall, the things in front of it, the floor, and the view through the windows. */
export type Tones = readonly [wall: string, detail: string, floor: string, outside?: string];

const drawFloor = (colour: string) => box(0, FLOOR, WIDTH, HEIGHT - FLOOR, 0, colour);
const wall = (colour: string) => box(0, 0, WIDTH, HEIGHT, 0, colour);
const pot = (x: number, size = 0.6) => placed(plant([0, 0]), x, FLOOR + 8 - 153 * size, size);

const towers = [34, 58, 46, 78, 40, 66, 92, 52, 72, 38, 60, 84, 48, 64];

function skyline(x: number, y: number, width: number, size: number, colours: readonly [string, string]): string {
  const step = width / towers.length;
  return towers
    .map((height, index) => {
      const colour = colours[index % 2 === 0 ? 0 : 1];
      return box(x + index * step, y - height * size, step - 1.5 * size, height * size, 1.5, colour);
    })
    .join("");
}

const window_ = (x: number, y: number, width: number, height: number, sky = "#d6ebfb") =>
  box(x - 4, y - 4, width + 8, height + 8, 4, WHITE) +
  box(x, y, width, height, 2, sky) +
  skyline(x + 2, y + height, width - 4, height / 130, ["#b4d3ec", "#c4dff3"]) +
  box(x + width / 2 - 1.5, y, 3, height, 0, WHITE);

const home = ([colour, detail, floor, outside]: Tones) =>
  wall(colour) +
  window_(22, 26, 104, 84, outside) +
  box(236, 34, 40, 50, 3, WHITE) +
  box(241, 39, 30, 40, 2, detail) +
  box(286, 46, 30, 30, 3, WHITE) +
  disc(detail, 9, 301, 61) +
  drawFloor(floor) +
  box(150, 112, 176, 52, 18, detail) +
  box(140, 128, 196, 40, 14, detail) +
  pot(2);

const clinic = ([colour, detail, floor]: Tones) =>
  wall(colour) +
  box(0, 108, WIDTH, 92, 0, detail) +
  box(210, 24, 110, 62, 4, WHITE) +
  [34, 44, 54, 64, 74].map((y) => box(216, y, 98, 4, 2, colour)).join("") +
  disc(WHITE, 20, 44, 46) +
  drawIcon(libraryIcon("hospital"), CORAL, 1.1, 44, 46) +
  box(84, 30, 46, 58, 4, WHITE) +
  drawIcon(libraryIcon("human-male-height"), ACCENT_SOFT, 1.7, 107, 59) +
  drawFloor(floor) +
  pot(282, 0.52);

const park = ([sky, hill, grass]: Tones) =>
  wall(sky) +
  disc("#fff3c9", 25, 286, 44) +
  disc("#ffe08a", 17, 286, 44) +
  ellipse(76, 40, 28, 8, WHITE) +
  ellipse(96, 33, 20, 9, WHITE) +
  ellipse(196, 56, 24, 6, WHITE) +
  ellipse(70, 172, 150, 66, hill) +
  ellipse(270, 178, 150, 56, GREEN_SHADE) +
  tree(34, 160, 0.74) +
  tree(312, 162, 0.84) +
  tree(204, 148, 0.42) +
  ellipse(172, 206, 260, 54, grass) +
  shape("M140 200C150 180 196 172 186 154H194C210 174 208 184 224 200Z", "#f6efdf");

const harbour = ([sky, hill, water]: Tones) =>
  wall(sky) +
  disc("#ffe6b3", 20, 66, 42) +
  shape("M0 116C40 70 80 92 120 72C160 50 200 88 240 66C280 48 320 84 343 78V150H0Z", hill) +
  skyline(4, 144, 336, 0.86, ["#8f95e6", "#a9aef0"]) +
  box(0, 142, WIDTH, 58, 0, water) +
  strokes("M20 160H64M92 172H150M196 158H232M262 176H322M40 186H78M180 190H220", "#ffffff88", 2.4);

const pool = ([colour, detail, water]: Tones) =>
  wall(colour) +
  window_(20, 20, 130, 52) +
  window_(192, 20, 130, 52) +
  box(0, 92, WIDTH, 12, 0, detail) +
  box(0, 104, WIDTH, 96, 0, water) +
  [122, 150, 180]
    .map(
      (y, lane) =>
        strokes(`M0 ${y}H343`, WHITE, 2 + lane) +
        `<path fill="none" stroke="${CORAL}" stroke-width="${3 + lane}" stroke-dasharray="14 16" d="M0 ${y}H343"/>`,
    )
    .join("");

const goods = [ACCENT_SOFT, GREEN, "#f9c9c0", WHITE, LEAF_LIGHT, "#ffe08a", ACCENT];

const shop = ([colour, detail, floor]: Tones) =>
  wall(colour) +
  [56, 100, 144]
    .map((y, row) =>
      [
        ...Array.from({ length: 13 }, (_, index) => {
          const height = 16 + ((index * 5 + row * 7) % 4) * 4;
          const x = 14 + index * 25;
          const good = goods[(index * 3 + row * 2) % goods.length] ?? WHITE;
          return box(x, y - height, 15, height, 3, good) + box(x + 4, y - height - 4, 7, 5, 1.5, detail);
        }),
        box(6, y, WIDTH - 12, 5, 2, detail),
      ].join(""),
    )
    .join("") +
  drawFloor(floor);

const studio = ([colour, detail, floor]: Tones) =>
  wall(colour) +
  box(18, 20, 188, 122, 6, WHITE) +
  box(23, 25, 178, 112, 4, "#e6f2fb") +
  strokes("M44 120L98 40M70 126L130 38", "#ffffffaa", 9) +
  box(228, 62, 96, 5, 2, detail) +
  box(228, 96, 96, 5, 2, detail) +
  [238, 262, 286, 310].map((x, index) => disc(goods[index] ?? WHITE, 9, x, 53)).join("") +
  [240, 272, 304].map((x) => drawIcon(libraryIcon("dumbbell"), NAVY, 1, x, 84)).join("") +
  drawFloor(floor) +
  shape("M40 186L72 166H270L302 186Z", detail) +
  disc(CORAL, 18, 30, 160);

const bedroom = ([colour, detail, floor]: Tones) =>
  wall(colour) +
  window_(30, 24, 92, 78, "#2f3290") +
  drawIcon(libraryIcon("moon-waning-crescent"), "#ffe9b0", 1.1, 98, 44) +
  box(168, 92, 160, 70, 14, detail) +
  box(184, 116, 58, 26, 12, WHITE) +
  box(254, 116, 58, 26, 12, WHITE) +
  drawFloor(floor) +
  box(160, 138, 183, 62, 14, TINT) +
  shape("M136 78H156L162 98H130Z", "#ffe08a") +
  box(144, 98, 4, 40, 0, LEAF) +
  box(128, 134, 36, 30, 4, detail);

export const places = { home, clinic, park, harbour, pool, shop, studio, bedroom };

export const tones: Record<keyof typeof places, readonly Tones[]> = {
  home: [
    ["#f1efff", "#d9d8fb", "#e6dccf"],
    ["#e7f5ee", "#bfe3d1", "#e8dfd2"],
    ["#fdeee9", "#f7cfc5", "#e6dccf"],
    ["#eaf3fc", "#c3dcf3", "#e8dfd2"],
  ],
  clinic: [
    ["#eef6fd", "#d5e8f8", "#c5d9ea"],
    ["#ecf7f1", "#cfeadd", "#bcdccc"],
    ["#f3f2ff", "#dddcfb", "#cac9ee"],
  ],
  park: [
    ["#d9effc", "#b9e0cb", GREEN],
    ["#fdeede", "#bfdfc4", "#a9d6b4"],
    ["#e3ebff", "#a9d8c4", "#97cfb4"],
  ],
  harbour: [
    ["#e1effc", "#b6dccb", "#8fc0e8"],
    ["#fdeadf", "#c3d4c8", "#98b6e6"],
  ],
  pool: [["#eef8fd", "#cfe3ee", "#74c4e4"]],
  shop: [
    ["#f4f1ff", "#b9b8ee", "#d8d4ee"],
    ["#eef8f2", "#9fcdb6", "#cfe3d7"],
    ["#fdf1ec", "#e6b3a5", "#ecd7cd"],
  ],
  studio: [
    ["#f0eefe", "#b9bbf5", "#e4d8c8"],
    ["#e9f6ef", "#93ceb0", "#e4d8c8"],
  ],
  bedroom: [["#c9caf3", "#8e90dc", "#a7a3d8"]],
};

/** Dark colours, for pictures with white text on them. */
export const nightTones: Partial<Record<keyof typeof places, Tones>> = {
  home: ["#4548b4", "#6265d0", "#35388f", "#1d1f5c"],
  harbour: ["#3f42ac", "#35389a", "#2c2f86"],
};
