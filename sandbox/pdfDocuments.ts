// Creates the insurer's documents as PDFs. They contain their fonts, since some phones have no Chinese font for PDFs.
import { readFileSync } from "node:fs";
import { once } from "es-toolkit/function/once";
import type { Context } from "hono";

export interface PdfContent {
  title: string;
  lines: readonly string[];
}

const BLUE = "#00008f";
const font = (name: string) => readFileSync(require.resolve(`@expo-google-fonts/noto-sans-hk/${name}.ttf`));

/** Loaded with the first document, so that the server starts faster. */
const loadTools = once(() => ({
  Page: require("pdfkit") as typeof import("pdfkit"),
  regular: font("400Regular/NotoSansHK_400Regular"),
  bold: font("700Bold/NotoSansHK_700Bold"),
}));

/** Creates the PDF on a small page, so that its text is large enough on phones. */
export async function createPdf({ title, lines }: PdfContent): Promise<Uint8Array<ArrayBuffer>> {
  const { Page, regular, bold } = loadTools();
  const page = new Page({ size: "A5", margin: 36, info: { Title: title } });
  const { width, height } = page.page;
  page.rect(0, 0, width, 48).fill(BLUE);
  page.font(bold, 15).fill("#fff").text("JOV", 36, 13, { characterSpacing: 3 });
  page.fill(BLUE).fontSize(21).text(title, 36, 72);
  page.font(regular, 14).fill("#333").moveDown(0.5);
  for (const line of lines) page.text(line, { lineGap: 2, paragraphGap: 6 });
  page
    .fill("#666")
    .fontSize(10)
    .text("JOV   |   2519 0000   |   care@jov.example", 36, height - 56);
  page.end();
  const parts: Uint8Array[] = [];
  for await (const part of page) parts.push(part);
  return new Uint8Array(Buffer.concat(parts));
}

/** Sends the PDF with its title as the file name, in which apostrophes and colons are replaced. */
export async function sendPdf(c: Context, paper: PdfContent): Promise<Response> {
  const name = paper.title.replaceAll("'", "’").replaceAll(":", " –");
  return c.body(await createPdf(paper), 200, {
    "content-type": "application/pdf",
    "content-disposition": `inline; filename*=UTF-8''${encodeURIComponent(name)}.pdf`,
  });
}
