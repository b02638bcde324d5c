const CELLS = /"(?:[^"]|"")*"|[^",\r\n]+/g;
const FORMULA = /^"?[=+\-@\t\r]/;
const AMOUNT = /^"?[+-]?\$?[\d,.]*%?"?$/;

/** Spreadsheets read accents right only in files that begin with this mark. */
const UTF_8 = '\uFEFF';

/**
 * The table in a back end's base64, fit for a spreadsheet: names that others have chosen, such as a provider's, stay
 * words and never run as formulas.
 */
export function readCsv(base64: string): string {
  const bytes = Uint8Array.from(atob(base64), letter => letter.charCodeAt(0));
  const table = new TextDecoder()
    .decode(bytes)
    .replace(CELLS, cell => (FORMULA.test(cell) && !AMOUNT.test(cell) ? cell.replace(/^"?/, "$&'") : cell));
  return UTF_8 + table;
}
