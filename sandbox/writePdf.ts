import { createHash } from 'node:crypto';
import type { Language } from '../src/services/member/session';

interface PdfPage {
  /** In points, 72 to the inch. */
  width: number;
  height: number;
  /**
   * Drawing operators. The fonts are F1 (serif, bold), F2 (plain) and F3 (bold). Text between "/P BMC" and
   * "EMC" is read out as a paragraph, and after "/H1 BMC" as a heading.
   */
  content: string;
  links?: readonly PdfLink[];
}

interface PdfLink {
  address: string;
  /** Left, bottom, right and top. */
  area: readonly number[];
}

export interface About {
  title: string;
  /** For screen readers. */
  language: Language;
}

const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

const FONTS = ['Times-Bold', 'Helvetica', 'Helvetica-Bold'];

/** The codes of characters beyond the first 256 in the fonts' encoding. */
const BEYOND: Readonly<Record<string, string>> = {
  '€': '\x80',
  '…': '\x85',
  '‘': '\x91',
  '’': '\x92',
  '“': '\x93',
  '”': '\x94',
  '•': '\x95',
  '–': '\x96',
  '—': '\x97',
};

/** A string within drawing operators. */
export const literal = (text: string) =>
  `(${text.replace(/[^\0-\xff]/gu, letter => BEYOND[letter] ?? '?').replace(/[\\()]/g, '\\$&')})`;

/** Text outside of pages, such as the title. */
const words = (text: string) => `<feff${Buffer.from(text, 'utf16le').swap16().toString('hex')}>`;

const linkTo = ({ address, area }: PdfLink) =>
  `<< /Type /Annot /Subtype /Link /Rect [${area.join(' ')}] /Border [0 0 0] /Contents ${words(address)} /A << /S /URI /URI ${literal(address)} >> >>`;

const MARK = /\/(H1|P) BMC/g;

/** Numbers the parts to be read out, and returns the kind of each. */
function marked(content: string) {
  const kinds: string[] = [];
  const numbered = content.replace(MARK, (_mark, kind: string) => {
    kinds.push(kind);
    return `/${kind} << /MCID ${kinds.length - 1} >> BDC`;
  });
  return { numbered, kinds };
}

/** A PDF of drawn pages that every viewer can open. */
export function writePdf(pages: readonly PdfPage[], { title, language }: About): Buffer {
  const objects: string[] = [];
  /** Returns the number by which other objects refer to it. */
  const add = (object: string) => objects.push(object);
  const [catalog, tree, structure, whole] = [add(''), add(''), add(''), add('')];
  const fonts = FONTS.map((name, index) => `/F${index + 1} ${add(font(name))} 0 R`).join(' ');

  const parts: string[] = [];
  const partsOfPages: string[] = [];
  const kids = pages.map(({ width, height, content, links = [] }, index) => {
    const { numbered, kinds } = marked(content);
    const stream = add(`<< /Length ${numbered.length} >>\nstream\n${numbered}\nendstream`);
    const page = add(
      `<< /Type /Page /Parent ${tree} 0 R /MediaBox [0 0 ${width} ${height}] /Resources << /Font << ${fonts} >> >> /Contents ${stream} 0 R /StructParents ${index} /Annots [${links.map(linkTo).join(' ')}] >>`,
    );
    const here = kinds.map(
      (kind, place) =>
        `${add(`<< /Type /StructElem /S /${kind} /P ${whole} 0 R /Pg ${page} 0 R /K ${place} >>`)} 0 R`,
    );
    parts.push(...here);
    partsOfPages.push(`${index} [${here.join(' ')}]`);
    return `${page} 0 R`;
  });
  const info = add(`<< /Title ${words(title)} >>`);
  objects[catalog - 1] =
    `<< /Type /Catalog /Pages ${tree} 0 R /Lang (${language}-US) /MarkInfo << /Marked true >> /StructTreeRoot ${structure} 0 R /ViewerPreferences << /DisplayDocTitle true >> >>`;
  objects[tree - 1] = `<< /Type /Pages /Kids [${kids.join(' ')}] /Count ${kids.length} >>`;
  objects[structure - 1] =
    `<< /Type /StructTreeRoot /K ${whole} 0 R /ParentTree << /Nums [${partsOfPages.join(' ')}] >> >>`;
  objects[whole - 1] = `<< /Type /StructElem /S /Document /P ${structure} 0 R /K [${parts.join(' ')}] >>`;

  let file = '%PDF-1.5\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n `;
  });
  const table = file.length;
  const id = createHash('md5').update(file).digest('hex');
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('\n')}\n`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root ${catalog} 0 R /Info ${info} 0 R /ID [<${id}> <${id}>] >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
