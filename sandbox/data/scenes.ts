// Pictures for content that has none of its own: a sky, a sun or moon, and hills or a city before it.

interface Scene {
  sky: [string, string];
  light: { colour: string; x: number; y: number; size: number };
  /** From the back to the front. */
  layers: { colour: string; height: number; isCity?: boolean }[];
}

const scenes = {
  morning: {
    sky: ["#fdf1e3", "#bfe0f5"],
    light: { colour: "#ffd27d", x: 0.72, y: 0.46, size: 0.1 },
    layers: [
      { colour: "#a9cfe6", height: 0.5 },
      { colour: "#7fb6cf", height: 0.42 },
      { colour: "#5b9bb0", height: 0.3 },
    ],
  },
  harbour: {
    sky: ["#0b1040", "#4b3f8f"],
    light: { colour: "#fff4d6", x: 0.62, y: 0.36, size: 0.05 },
    layers: [
      { colour: "#3a3a86", height: 0.5 },
      { colour: "#22265f", height: 0.44, isCity: true },
      { colour: "#11143d", height: 0.24 },
    ],
  },
  trail: {
    sky: ["#ffe3c7", "#f7b7a3"],
    light: { colour: "#fff7ea", x: 0.5, y: 0.47, size: 0.13 },
    layers: [
      { colour: "#d98f86", height: 0.48 },
      { colour: "#a9646f", height: 0.38 },
      { colour: "#6d3f57", height: 0.26 },
    ],
  },
  peak: {
    sky: ["#cfe9f2", "#8cc7dd"],
    light: { colour: "#ffffff", x: 0.28, y: 0.3, size: 0.08 },
    layers: [
      { colour: "#7fb8a4", height: 0.56 },
      { colour: "#4f9180", height: 0.42 },
      { colour: "#2f6a5f", height: 0.27 },
    ],
  },
  beach: {
    sky: ["#eaf7fb", "#9fdbe6"],
    light: { colour: "#ffe08a", x: 0.78, y: 0.26, size: 0.1 },
    layers: [
      { colour: "#4fb3c8", height: 0.42 },
      { colour: "#7fd0d8", height: 0.32 },
      { colour: "#f2dcb3", height: 0.22 },
    ],
  },
  evening: {
    sky: ["#2b2a63", "#e58a7b"],
    light: { colour: "#ffd9a8", x: 0.34, y: 0.5, size: 0.11 },
    layers: [
      { colour: "#9a5878", height: 0.46 },
      { colour: "#5c3a6b", height: 0.4, isCity: true },
      { colour: "#2e2450", height: 0.2 },
    ],
  },
} satisfies Record<string, Scene>;

export type SceneName = keyof typeof scenes;

/** Hills and windows look scattered but are the same each time. */
const scatter = (seed: number): number => Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1;

function hills(top: number, width: number, height: number, seed: number): string {
  const points = Array.from({ length: 25 }, (_, step) => {
    const x = step / 24;
    const wave = Math.sin(x * 5 + seed * 2.1) * 0.6 + Math.sin(x * 11 + seed * 4.7) * 0.25;
    return `${(x * width).toFixed(1)},${(top + wave * height * 0.045).toFixed(1)}`;
  });
  return `M0,${height} L${points.join(" L")} L${width},${height} Z`;
}

const HOUSES = 16;
const roof = (house: number, top: number, height: number) => top - scatter(house + 1) * height * 0.16;

function city(top: number, width: number, height: number): string {
  const houses = Array.from({ length: HOUSES }, (_, house) => {
    const x = (house / HOUSES) * width;
    return `M${x.toFixed(1)},${height} V${roof(house, top, height).toFixed(1)} h${(width / 18).toFixed(1)} V${height} Z`;
  });
  return houses.join(" ");
}

function litWindows(top: number, width: number, height: number): string {
  const size = width / 130;
  const windows = Array.from({ length: 90 }, (_, index) => {
    const house = index % HOUSES;
    const x = ((house + 0.15 + scatter(index * 3.1) * 0.5) / HOUSES) * width;
    const y = roof(house, top, height) + (1 + Math.floor(scatter(index * 7.7) * 14)) * size * 2.6;
    return `M${x.toFixed(1)},${y.toFixed(1)} h${size.toFixed(1)} v${(size * 1.4).toFixed(1)} h-${size.toFixed(1)} Z`;
  });
  return `<path fill="#ffd98a" fill-opacity="0.8" d="${windows.join(" ")}"/>`;
}

export const hasScene = (name: string): name is SceneName => Object.hasOwn(scenes, name);

export function drawScene(name: SceneName, width: number, height: number): string {
  const { sky, light, layers }: Scene = scenes[name];
  const shapes = layers.map(({ colour, height: share, isCity }, index) => {
    const top = height * (1 - share);
    if (!isCity) return `<path fill="${colour}" d="${hills(top, width, height, index + 1)}"/>`;
    return `<path fill="${colour}" d="${city(top, width, height)}"/>${litWindows(top, width, height)}`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset="1" stop-color="${sky[1]}"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#sky)"/>
    <circle cx="${light.x * width}" cy="${light.y * height}" r="${light.size * Math.min(width, height)}" fill="${light.colour}"/>
    ${shapes.join("\n")}
  </svg>`;
}
