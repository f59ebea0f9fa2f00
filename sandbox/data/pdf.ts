// A one-page document, since most of the insurer's papers come as PDF. Latin letters only.

const escaped = (text: string) => text.replace(/[\\()]/g, (character) => `\\${character}`);

export function pdf(title: string, lines: readonly string[]): Buffer {
  const rest = lines.map((line) => `0 -22 Td (${escaped(line)}) Tj`).join("\n");
  const content = `BT /F1 22 Tf 56 760 Td (${escaped(title)}) Tj /F1 13 Tf 0 -14 Td\n${rest}\nET`;
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>",
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
  ];

  let file = "%PDF-1.4\n";
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, "0")} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join("")}`;
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, "latin1");
}
