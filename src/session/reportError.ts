import { describeError, takeWords } from '@/native/page/errorWords';
import { onUnhandledError } from '@/native/page/unhandledErrors';
import type { LogReport } from '@/services/logReport';
import { handleError } from './errorHandler';

type Log = (report: LogReport) => unknown;

let log: Log | undefined;
const reported = new Set<string>();

/** Notes that a part of the app has failed, and tells the back end's log of it: once, however often it happens. */
export function reportError(error: unknown, where: string) {
  handleError(error, where);
  const message = `${where}: ${describeError(error)}`;
  if (!log || reported.has(message)) return;
  reported.add(message);
  void log({ severityLevel: 'info', sourceSystem: 'mobile', report: { message } });
}

/** From now on errors are reported, those that nobody has caught too. */
export function startErrorReports(logReport: Log) {
  if (!log)
    onUnhandledError(error => {
      reportError(error, 'nobody caught');
      takeWords(error);
    });
  log = logReport;
}
