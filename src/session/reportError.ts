import { describeError, takeWords } from '@/native/page/errorWords';
import { onUnhandledError } from '@/native/page/unhandledErrors';
import type { LogReport } from '@/services/logReport';
import { handleError } from './errorHandler';

type Log = (report: LogReport) => unknown;

let log: Log | undefined;
const reported = new Set<string>();

/** Logs that a part of the app has failed, also at the back end: once, however often it happens. */
export function reportError(error: unknown, where: string) {
  handleError(error, where);
  const message = `${where}: ${describeError(error)}`;
  if (!log || reported.has(message)) return;
  reported.add(message);
  void log({ severityLevel: 'info', sourceSystem: 'mobile', report: { message } });
}

/** From now on errors are reported, including those that nobody has caught. */
export function startErrorReports(logReport: Log) {
  if (!log)
    onUnhandledError(error => {
      reportError(error, 'nobody caught');
      takeWords(error);
    });
  log = logReport;
}
