// The document service. Every name has a document; the one of "cut.pdf" breaks off half-way.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { pdf } from "../data/pdf";
import { customerOf, requireToken } from "../tokens";

function cutInHalf(file: Uint8Array): ReadableStream {
  return new ReadableStream({
    start: (controller) => controller.enqueue(file.slice(0, file.length / 2)),
    pull: (controller) => controller.error(new Error("cut half-way")),
  });
}

export function documentsRoutes(app: Hono<Env>): void {
  app.get("/api/generic/documents/:name{.+}", requireToken, (c) => {
    const name = c.req.param("name");
    const file = new Uint8Array(pdf(name, [`For customer ${customerOf(c)}`]));
    return c.body(name === "cut.pdf" ? cutInHalf(file) : file, 200, { "content-type": "application/pdf" });
  });
}
