// Helpers for SVG drawings with the icon library. By default, the canvas is 24 by 24.
import * as library from "@mdi/js";
import sharp from "sharp";

export interface Icon {
  path: string;
  /** The size, compared with the library's icon. */
  scale: number;
}

/** Enlarges letters, which are small in the icon library. */
const LETTER_SCALE = 1.6;

function libraryPath(name: string): string | undefined {
  const exported = `mdi${name.replace(/(^|-)(.)/g, (_match, _dash, first: string) => first.toUpperCase())}`;
  return (library as Record<string, string>)[exported];
}

/** Reads an icon from a table: "chevron-left", or "chevron-left*1.4" for a larger one. */
export function libraryIcon(name: string): Icon {
  const [icon = "", scale = "1"] = name.split("*");
  const path = libraryPath(icon);
  if (!path) throw new Error(`The icon library has no "${icon}"`);
  return { path, scale: Number(scale) };
}

/**
 * Returns the icon from the first table that contains the name. Otherwise returns the library's icon with that name, or
 * the name's first letter.
 */
export function iconFor(name: string, tables: readonly Map<string, string>[]): Icon {
  const line = tables.map((table) => table.get(name)).find(Boolean);
  if (line) return libraryIcon(line);
  const path = libraryPath(name);
  return path ? { path, scale: 1 } : libraryIcon(`alpha-${name[0]}*${LETTER_SCALE}`);
}

/** Draws the icon with its centre at a point. With `size` 1 and `scale` 1, it has the library's size, 24 by 24. */
export function drawIcon({ path, scale }: Icon, fill: string, size = 1, x = 12, y = 12): string {
  const factor = size * scale;
  return `<path fill="${fill}" transform="translate(${x - 12 * factor} ${y - 12 * factor}) scale(${factor})" d="${path}"/>`;
}

export const disc = (fill: string, radius = 12, x = 12, y = 12) =>
  `<circle fill="${fill}" cx="${x}" cy="${y}" r="${radius}"/>`;

export const shape = (path: string, fill: string) => `<path fill="${fill}" d="${path}"/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const box = (x: number, y: number, w: number, h: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${radius}" fill="${fill}"/>`;

/** Moves a drawing to a point and scales it by `size`. */
export const placed = (content: string, x: number, y: number, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${content}</g>`;

/** Draws a path as a line with round ends. */
export const strokes = (path: string, color: string, width: number) =>
  `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;

export interface Picture {
  content: string;
  width?: number;
  height?: number;
  canvas?: string;
  /** A scene without transparent parts. It's saved as WebP, which needs a third of the space. */
  isScene?: boolean;
}

const raster = (content: string, width: number, height: number, canvas: string) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${canvas}">${content}</svg>`,
    ),
  );

/** Resolves with a PNG of this size. If the canvas has another shape, the rest stays transparent. */
export const png = (content: string, width: number, height: number, canvas = "0 0 24 24"): Promise<Buffer> =>
  raster(content, width, height, canvas).png().toBuffer();

const SIZE = 300;

export const endingOf = ({ isScene }: Picture) => (isScene ? "webp" : "png");

export function encoded({ content, width = SIZE, height = SIZE, canvas, isScene }: Picture): Promise<Buffer> {
  if (!isScene) return png(content, width, height, canvas);
  return raster(content, width, height, canvas ?? "0 0 24 24")
    .webp({ quality: 85, effort: 2 })
    .toBuffer();
}
