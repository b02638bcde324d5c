/**
 * Builds a PDF as one string: a content stream for each page, the numbered objects, then the table
 * of their positions. Text is escaped first, because a bare parenthesis or backslash would upset
 * the PDF string around it.
 */
const escaped = (line: string) => line.replace(/[\\()]/g, '\\$&');

/** A PDF document with a heading and a few lines on each page: enough to be shown, saved and printed. */
export function makePdf(title: string, ...pages: readonly (readonly string[])[]): Buffer {
  // Without pages, one empty list still gives a page with just the heading.
  const contents = (pages.length ? pages : [[]]).map(lines =>
    [
      'BT /F1 22 Tf 60 760 Td 24 TL',
      `(${escaped(title)}) Tj T* /F2 13 Tf`,
      ...lines.map(line => `T* (${escaped(line)}) Tj`),
      'ET',
    ].join('\n'),
  );
  // Objects 1 to 4 are the catalogue, page tree and two fonts. Each page takes two numbers: the
  // second page is object 7, its content 8.
  const firstPage = 5;
  const kids = contents.map((_content, index) => `${firstPage + index * 2} 0 R`);
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids.join(' ')}] /Count ${kids.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Times-Bold /Encoding /WinAnsiEncoding >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...contents.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> /Contents ${firstPage + index * 2 + 1} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // With the line break, each entry has the 20 bytes that the format demands, so the last space
    // must stay.
    return `${String(place).padStart(10, '0')} 00000 n `;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('\n')}\n`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  // One byte per character makes the string lengths used above true byte positions.
  return Buffer.from(file, 'latin1');
}
