// The content service: a search for documents, their pictures and animations, and the web font for configured texts.
import { readFileSync } from "node:fs";
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { contentDocuments, type ServedDocument } from "../data/content/contentDocuments";
import { pictureSizes } from "../data/content/document";
import { sendPicture } from "../pictures";

const API = "/content/api/v2";
const shapes = new Map(Object.entries(pictureSizes));
const FONTS: Record<string, string> = { 400: "400Regular", 600: "600SemiBold" };

// Loaded at first use, so that the server starts faster: both import the icon library.
const loadIllustrations = () => require("../data/illustrations") as typeof import("../data/illustrations");
const loadAnimations = () => require("../data/animations") as typeof import("../data/animations");

/** Matches a search condition, such as `[[any(document.tags, ["a", "b"])]]`. */
const PREDICATE = /^\[\[(at|any)\(([\w.]+), (.+)\)\]\]$/;

const fieldOf = (document: ServedDocument, path: string): unknown =>
  (document as unknown as Record<string, unknown>)[path.split(".").at(-1) ?? ""];

function matches(document: ServedDocument, predicate: string): boolean {
  const [, operator, path = "", value = ""] = PREDICATE.exec(predicate) ?? [];
  const wanted = [JSON.parse(value)].flat();
  const given = [fieldOf(document, path)].flat();
  const isGiven = (item: unknown) => given.includes(item);
  return operator === "any" ? wanted.some(isGiven) : wanted.every(isGiven);
}

const fontFace = (weight: string) =>
  `@font-face { font-family: "Source Sans Pro"; font-weight: ${weight}; src: url("/content/fonts/${weight}.ttf"); }`;

export function contentRoutes(app: Hono<Env>): void {
  app.get(API, (c) =>
    c.json({ refs: [{ id: "master", ref: "master", label: "Master", isMasterRef: true }], languages: [], types: {} }),
  );

  app.get(`${API}/documents/search`, (c) => {
    const predicates = c.req.queries("q") ?? [];
    if (predicates.some((predicate) => !PREDICATE.test(predicate))) return c.json({ error: "Unknown predicate" }, 400);
    const found = contentDocuments(new URL(c.req.url).origin).filter(
      (document) =>
        document.lang === c.req.query("lang") && predicates.every((predicate) => matches(document, predicate)),
    );
    const results = found.slice(0, Number(c.req.query("pageSize") ?? 20));
    return c.json({ page: 1, total_pages: 1, results_size: results.length, next_page: null, prev_page: null, results });
  });

  app.get("/content/pictures/:file", (c) => {
    const [, name = "", shape = "", type] = /^(\w+)-(\w+)\.(jpg|png)$/.exec(c.req.param("file")) ?? [];
    const size = shapes.get(shape);
    if (!size) return c.notFound();
    const format = type === "png" ? "png" : "jpeg";
    const { drawIllustration, hasIllustration } = loadIllustrations();
    return hasIllustration(name) ? sendPicture(c, drawIllustration(name, shape, size), format) : c.notFound();
  });

  app.get("/content/animations/:file", async (c) => {
    const draw = loadAnimations().animations.get(c.req.param("file").replace(/\.json$/, ""));
    return draw ? c.json(await draw(), 200, { "access-control-allow-origin": "*" }) : c.notFound();
  });

  app.get("/content/fonts.css", (c) =>
    c.body(Object.keys(FONTS).map(fontFace).join("\n"), 200, { "content-type": "text/css" }),
  );
  app.get("/content/fonts/:file", (c) => {
    const face = FONTS[c.req.param("file").replace(".ttf", "")];
    if (!face) return c.notFound();
    const file = require.resolve(`@expo-google-fonts/source-sans-pro/SourceSansPro_${face}.ttf`);
    return c.body(readFileSync(file), 200, { "content-type": "font/ttf", "access-control-allow-origin": "*" });
  });
}
