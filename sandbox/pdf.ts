interface PdfPage {
  /** In points, 72 to the inch. */
  width: number;
  height: number;
  /** Drawing operators. The fonts are F1 (serif, bold), F2 (plain) and F3 (bold). */
  content: string;
}

const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

const FONTS = ['Times-Bold', 'Helvetica', 'Helvetica-Bold'];
const FIRST_PAGE = 3 + FONTS.length;

/** A line as it stands in drawing operators. */
export const literal = (text: string) => `(${text.replace(/[\\()]/g, '\\$&')})`;

/** A document of drawn pages that every reader opens, under its title where it has one. */
export function writePdf(pages: readonly PdfPage[], title = ''): Buffer {
  const kids = pages.map((_page, index) => `${FIRST_PAGE + index * 2} 0 R`);
  const fonts = FONTS.map((_name, index) => `/F${index + 1} ${index + 3} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids.join(' ')}] /Count ${kids.length} >>`,
    ...FONTS.map(font),
    ...pages.flatMap(({ width, height, content }, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Resources << /Font << ${fonts} >> >> /Contents ${FIRST_PAGE + index * 2 + 1} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
    `<< /Title ${literal(title)} >>`,
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n `;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('\n')}\n`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R /Info ${objects.length} 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}

const LETTER = { width: 612, height: 792 };
const TOP = 740;
const LEADING = 24;
const MARGIN = 60;

/** Below the heading and an empty line, down to the margin. */
const LINES = Math.floor((TOP - MARGIN) / LEADING) - 1;
const LETTERS = 80;

/** What is too long for a line goes on in the next one. */
function linesOf(text: string): string[] {
  if (text.length <= LETTERS) return [text];
  const end = text.lastIndexOf(' ', LETTERS);
  const cut = end > 0 ? end : LETTERS;
  return [text.slice(0, cut), ...linesOf(text.slice(cut).trim())];
}

const pagesOf = (lines: readonly string[]) =>
  Array.from({ length: Math.max(Math.ceil(lines.length / LINES), 1) }, (_page, number) =>
    lines.slice(number * LINES, (number + 1) * LINES),
  );

/** A PDF document with a heading and lines on each page: enough to be shown, saved and printed. */
export const makePdf = (title: string, ...parts: readonly (readonly string[])[]): Buffer =>
  writePdf(
    (parts.length ? parts : [[]])
      .flatMap(part => pagesOf(part.flatMap(linesOf)))
      .map(lines => ({
        ...LETTER,
        content: [
          `BT /F1 22 Tf ${MARGIN} ${TOP} Td ${LEADING} TL ${literal(title)} Tj T* /F2 13 Tf`,
          ...lines.map(line => `T* ${literal(line)} Tj`),
          'ET',
        ].join('\n'),
      })),
    title,
  );
