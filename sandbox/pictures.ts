// Sends drawings (SVG) as JPEG or PNG files.
import type { Context } from "hono";

export async function sendPicture(c: Context, drawing: string, type: "jpeg" | "png"): Promise<Response> {
  // Loaded with the first picture, so that the server starts faster.
  const { default: sharp } = await import("sharp");
  const picture = await sharp(Buffer.from(drawing)).toFormat(type, { quality: 86 }).toBuffer();
  return c.body(new Uint8Array(picture), 200, {
    "content-type": `image/${type}`,
    "cache-control": "max-age=3600",
    "access-control-allow-origin": "*",
  });
}
