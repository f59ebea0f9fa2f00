// A one-page letter of the insurer's, since most of its papers come as PDF. Latin letters only.

const BLUE = "0 0 0.56 rg";

/**
 * Parentheses delimit a string in PDF and the backslash escapes, so a bare one could end the text
 * early. "Plan (A)" becomes "Plan \(A\)". A single pass handles all three characters, so the added
 * backslashes aren't escaped again.
 */
const escaped = (text: string) => text.replace(/[\\()]/g, (character) => `\\${character}`);

export function pdf(title: string, lines: readonly string[]): Buffer {
  // The order matters, since colour and character spacing outlast a text block. The title
  // therefore sets blue again after the white "JOV", and `0 Tc` ends the wide spacing. The bar
  // starts at 778 and is 64 high, which reaches the page's top edge at 842.
  const content = [
    `${BLUE} 0 778 595 64 re f`,
    "BT /F2 20 Tf 4 Tc 1 g 56 803 Td (JOV) Tj ET",
    `BT /F2 22 Tf 0 Tc ${BLUE} 56 716 Td (${escaped(title)}) Tj ET`,
    "BT /F1 13 Tf 0.2 g 22 TL 56 706 Td",
    ...lines.map((line) => `T* (${escaped(line)}) Tj`),
    "ET",
    "BT /F1 10 Tf 0.4 g 56 48 Td (JOV   |   2519 0000   |   care@jov.example) Tj ET",
  ].join("\n");
  // An object's number is its index plus one, and references such as `4 0 R` rely on that.
  // Inserting or moving an entry means renumbering them. `content.length` counts characters, which
  // equals the bytes only because the file is written as Latin-1.
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>",
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>",
  ];

  let file = "%PDF-1.4\n";
  const offsets = objects.map((object, index) => {
    // Taken before the object is appended, so it points at the object's first byte. The header has
    // 9 characters, so the first offset is 9.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // Each entry must be exactly 20 bytes long, including the space before the line break, because
    // readers compute an entry's position. Offset 9 gives "0000000009 00000 n ".
    return `${String(offset).padStart(10, "0")} 00000 n \n`;
  });
  // The table also counts the reserved entry 0, the head of the list of free objects, so six
  // objects make seven entries.
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join("")}`;
  // `file` doesn't contain the table yet, so its length is the position where the table starts, as
  // `startxref` requires.
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  // Latin-1 writes one byte per character, which keeps the offsets and the stream length right. In
  // UTF-8, an "é" would take two bytes and shift everything after it.
  return Buffer.from(file + table + trailer, "latin1");
}
