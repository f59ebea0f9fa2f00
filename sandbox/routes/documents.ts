// The document service. Without a token, it only has the leaflets. With one, it returns a PDF for any name, and only
// half of "cut.pdf".
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { findLeaflet } from "../data/leaflets";
import { createPdf, sendPdf } from "../pdfDocuments";
import { getRequestingCustomerId, requireToken } from "../tokens";

function cutInHalf(file: Uint8Array): ReadableStream {
  return new ReadableStream({
    start: (controller) => controller.enqueue(file.slice(0, file.length / 2)),
    pull: (controller) => controller.error(new Error("The connection broke")),
  });
}

export function documentsRoutes(app: Hono<Env>): void {
  app.get("/api/public/documents/:path{.+}", (c) => {
    const leaflet = findLeaflet(c.req.param("path"));
    return leaflet ? sendPdf(c, leaflet) : c.notFound();
  });
  app.get("/api/generic/documents/:path{.+}", requireToken, async (c) => {
    const path = c.req.param("path");
    const leaflet = findLeaflet(path);
    if (leaflet) return sendPdf(c, leaflet);
    const file = await createPdf({ title: path, lines: [`For customer ${getRequestingCustomerId(c)}`] });
    return c.body(path === "cut.pdf" ? cutInHalf(file) : file, 200, { "content-type": "application/pdf" });
  });
}
