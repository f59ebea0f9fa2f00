// The document service. Every name has a document; the one of "cut.pdf" breaks off half-way.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { pdf } from "../data/pdf";
import { benefitRows } from "../pages/benefits";
import { customerOf, requireToken } from "../tokens";

function cutInHalf(file: Uint8Array): ReadableStream {
  return new ReadableStream({
    start: (controller) => controller.enqueue(file.slice(0, file.length / 2)),
    pull: (controller) => controller.error(new Error("cut half-way")),
  });
}

/** Leaflets and guides, for anybody. */
const leaflets = new Map([
  ["claim-guide", ["How to claim", "Take a photo of the receipt within 90 days, and send it with the app."]],
  ["care-plus", ["Care Plus Medical Plan", ...benefitRows.en("HK$").map((row) => row.join(": "))]],
  ["fertility-nutrition", ["Eat well, month by month", "Folic acid, fish twice a week, and no alcohol."]],
  ["step-bonus", ["Step bonus", "9,000 steps on 200 days of a policy year save 10% of the next premium."]],
  ["video-consultation", ["Video consultation", "Your plan pays up to HK$800 a visit."]],
  ["trellan-plan-en", ["Step Ahead: Trellan", "Save up to 10% of your premium with your steps."]],
  ["trellan-plan-zh", ["Step Ahead: Trellan (Chinese edition)", "Save up to 10% of your premium with your steps."]],
  ["corvel-plan-en", ["Step Ahead: Corvel", "Save up to 15% of your premium with your steps."]],
  ["corvel-plan-zh", ["Step Ahead: Corvel (Chinese edition)", "Save up to 15% of your premium with your steps."]],
]);

export function documentsRoutes(app: Hono<Env>): void {
  app.get("/api/public/documents/:file", (c) => {
    const [title, ...lines] = leaflets.get(c.req.param("file").replace(/\.pdf$/, "")) ?? [];
    if (!title) return c.notFound();
    return c.body(new Uint8Array(pdf(title, lines)), 200, { "content-type": "application/pdf" });
  });
  app.get("/api/generic/documents/:name{.+}", requireToken, (c) => {
    const name = c.req.param("name");
    const file = new Uint8Array(pdf(name, [`For customer ${customerOf(c)}`]));
    return c.body(name === "cut.pdf" ? cutInHalf(file) : file, 200, { "content-type": "application/pdf" });
  });
}
