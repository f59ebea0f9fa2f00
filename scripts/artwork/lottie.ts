// Parts of Lottie animations. Numbers are in pixels of the canvas, percent or frames.
import { png } from "./draw";

/** Resolves with the record of a picture, which the animation contains as a PNG. */
export async function embed(index: number, content: string, w: number, h: number) {
  const picture = await png(content, w, h, `0 0 ${w} ${h}`);
  return { id: `image_${index}`, w, h, u: "", p: `data:image/png;base64,${picture.toString("base64")}`, e: 1 };
}

/** Returns a value that doesn't change during the animation. */
export const unanimated = (k: unknown) => ({ a: 0, k });
