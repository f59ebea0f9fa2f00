// The partners' videos, three seconds long, and a preview picture of each.
import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Hono } from "hono";
import type { Env } from "../browsers";

const folder = join(__dirname, "../videos");
const types: Readonly<Record<string, string>> = { webm: "video/webm", jpg: "image/jpeg" };

export function videosRoutes(app: Hono<Env>): void {
  app.get("/videos/:file{[a-z-]+\\.[a-z]+}", (c) => {
    const file = c.req.param("file");
    const type = types[file.split(".")[1] ?? ""];
    const path = join(folder, file);
    if (!type || !existsSync(path)) return c.notFound();
    return c.body(new Uint8Array(readFileSync(path)), 200, { "content-type": type });
  });
}
