/** What the app reports to the back end's log about a failed request. */
export interface LogReport {
  severityLevel: 'info';
  sourceSystem: 'mobile';
  /** The id of the failed request. */
  transaction?: string;
  report: { message: string };
}

/** The log finds the failed request by the transaction id that it had. */
export const logPath =
  '/loggingandmonitoring/splunk?severityLevel={severityLevel}[&transactionId={transaction}]' +
  '&sourceSystem={sourceSystem}&tenantId=CalveraVaska';

export const logFields = { message: ({ report }: LogReport) => report.message };
