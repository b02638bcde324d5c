import { onUnhandledError } from '@/native/unhandledErrors';
import type { LogReport } from '@/services/logReport';
import { handleError } from './errorHandler';

type Log = (report: LogReport) => unknown;

let log: Log | undefined;
const reported = new Set<string>();

/** Lines of a stack name code alone: "at draw (index.js:1:20)", or "draw@index.js:1:20". */
const CODE = /^\s*(at .+|[^\s@]*@\S+):\d+\)?$/;

/** What kind of error, and where in the code. Its own text may quote what a member wrote or what a back end said. */
function describe(error: unknown) {
  const { name = 'Error', stack = '' } = Object(error) as Partial<Error>;
  const places = stack.split('\n').filter(line => CODE.test(line));
  return [name, ...places.slice(0, 4).map(place => place.trim().replace(/\?[^:)]*/, ''))].join(' ');
}

/** Notes that a part of the app has failed, and tells the back end's log of it: once, however often it happens. */
export function reportError(error: unknown, where: string) {
  handleError(error, where);
  const message = `${where}: ${describe(error)}`;
  if (!log || reported.has(message)) return;
  reported.add(message);
  void log({ severityLevel: 'info', sourceSystem: 'mobile', report: { message } });
}

/** From now on errors are reported, those that nobody has caught too. */
export function startErrorReports(logReport: Log) {
  if (!log) onUnhandledError(error => reportError(error, 'nobody caught'));
  log = logReport;
}
