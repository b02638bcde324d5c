import { takeWords } from '@/native/page/errorWords';
import { handleComponentError, handleError, safeAsyncCall, safeCall } from './errorHandler';
import { reportError, startErrorReports } from './reportError';

const lines = jest.spyOn(console, 'error').mockImplementation(() => {});
beforeEach(() => lines.mockClear());
const logged = () =>
  lines.mock.calls.map(([line]) => String(line)).filter(line => !line.includes('Stack trace'));

test('a report tells the log where it happened, once, and nothing of the member', () => {
  const log = jest.fn();
  startErrorReports(log);
  const draw = () => {
    try {
      return JSON.parse('Ada Sample\n owes $20');
    } catch (error) {
      return reportError(error, 'Claims');
    }
  };
  for (let time = 0; time < 3; time++) draw();
  reportError(undefined, 'Claims');
  const reports = log.mock.calls.map(([{ report }]) => report.message);
  expect(reports).toEqual([
    expect.stringMatching(/^Claims: SyntaxError .*reportError\.test\.ts/),
    'Claims: Error',
  ]);
  expect(String(reports)).not.toMatch(/Ada|owes/);
});

test('the log of a released app has none of an error’s own words, whoever writes it', () => {
  const isBuilt = jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
  const error = new TypeError('Ada Sample owes $20');
  handleError(error, 'Claims');
  handleComponentError(error, { componentStack: '\n in Claims' }, 'Claims');
  // What React or the phone would log next.
  takeWords(error);
  const written = [...lines.mock.calls.flat(), error.message, error.stack].join('\n');
  isBuilt.restore();
  expect(written).not.toMatch(/Ada Sample|owes/);
  expect(written).toMatch(/Claims: TypeError at .*reportError\.test\.ts/);
});

test('a failing call gives its fallback and leaves a line, whatever it throws', async () => {
  const fail = () => {
    throw new Error('no');
  };
  expect(safeCall(fail, 'One')).toBeNull();
  expect(await safeAsyncCall(async () => Promise.reject(undefined), 'Two', [])).toEqual([]);
  expect(logged()).toEqual(['[ErrorHandler] One: no', '[ErrorHandler] Two: Unknown error occurred']);
});
