import { bytesOf } from '@/native/storage/bytesOf';

const CELLS = /"(?:[^"]|"")*"|[^",\r\n]+/g;
const FORMULA = /^"?[=+\-@\t\r]/;
const AMOUNT = /^"?[+-]?\$?[\d,.]*%?"?$/;

/** Without this mark at the start, spreadsheets show accents incorrectly. */
const UTF_8 = '\uFEFF';

function decoded(base64: string) {
  try {
    return new TextDecoder().decode(bytesOf(base64));
  } catch {
    return '';
  }
}

/**
 * Decodes a back end's table for a spreadsheet. Names that others have chosen, such as a provider's, stay
 * text and can't run as formulas. Undefined if there is no table.
 */
export function readCsv(base64 = ''): string | undefined {
  const table = decoded(base64).replace(CELLS, cell =>
    FORMULA.test(cell) && !AMOUNT.test(cell) ? cell.replace(/^"?/, "$&'") : cell,
  );
  return table ? UTF_8 + table : undefined;
}
