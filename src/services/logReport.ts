/** What the app tells the back end's log about a request that failed. */
export interface LogReport {
  severityLevel: 'info';
  sourceSystem: 'mobile';
  /** The id of the failed request. */
  transaction?: string;
  report: { message: string };
}

/** The log finds the failed request by its own id. */
export const logPath =
  '/loggingandmonitoring/splunk?severityLevel={severityLevel}[&transactionId={transaction}]' +
  '&sourceSystem={sourceSystem}&tenantId=CalveraVaska';

export const logFields = { message: ({ report }: LogReport) => report.message };
