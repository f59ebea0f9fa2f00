// The start page, which shows the app in a phone frame. Narrow windows show only the app.
import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Hono } from "hono";
import type { Env } from "../browsers";

const file = join(__dirname, "../pages/phoneFrame.html");

export function phoneFrameRoutes(app: Hono<Env>): void {
  app.get("/", (c) => c.html(readFileSync(file, "utf8")));
}
