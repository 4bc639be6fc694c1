const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** Builds a minimal one-page text PDF. Characters outside Latin-1 are not rendered. */
export const makePdf = (title: string, lines: readonly string[]): Uint8Array<ArrayBuffer> => {
  const texts = lines.map((line) => `0 -20 Td (${escaped(line)}) Tj`).join('\n');
  const content = `BT /F1 20 Tf 60 720 Td (${escaped(title)}) Tj /F1 12 Tf 0 -16 Td\n${texts}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    `<< /Title (${escaped(title)}) >>`,
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  file +=
    `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}` +
    `trailer\n<< /Size ${size} /Root 1 0 R /Info 6 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Uint8Array.from(file, (char) => char.charCodeAt(0));
};

export const pdfResponse = (title: string, lines: readonly string[]) =>
  new Response(makePdf(title, lines), { headers: { 'Content-Type': 'application/pdf' } });
