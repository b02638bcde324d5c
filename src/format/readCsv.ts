import { bytesOf } from '@/native/storage/bytesOf';

const CELLS = /"(?:[^"]|"")*"|[^",\r\n]+/g;
const FORMULA = /^"?[=+\-@\t\r]/;
const AMOUNT = /^"?[+-]?\$?[\d,.]*%?"?$/;

/** Spreadsheets read accents right only in files that begin with this mark. */
const UTF_8 = '\uFEFF';

function decoded(base64: string) {
  try {
    return new TextDecoder().decode(bytesOf(base64));
  } catch {
    return '';
  }
}

/**
 * The table in a back end's base64, fit for a spreadsheet: names that others have chosen, such as a provider's, stay
 * words and never run as formulas. Nothing when there is no table.
 */
export function readCsv(base64 = ''): string | undefined {
  const table = decoded(base64).replace(CELLS, cell =>
    FORMULA.test(cell) && !AMOUNT.test(cell) ? cell.replace(/^"?/, "$&'") : cell,
  );
  return table ? UTF_8 + table : undefined;
}
