// Pieces of animation records in the Lottie format. Numbers are pixels of the canvas, percent and frames.
import { png } from "./draw";

/** A picture inside the record. */
export async function embed(index: number, content: string, w: number, h: number) {
  const picture = await png(content, w, h, `0 0 ${w} ${h}`);
  return { id: `image_${index}`, w, h, u: "", p: `data:image/png;base64,${picture.toString("base64")}`, e: 1 };
}

/** A value that doesn't change. */
export const still = (k: unknown) => ({ a: 0, k });
