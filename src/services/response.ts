/** The result of every service call. Calls never throw. */
export interface ServiceResponse<Body = unknown> {
  ok: boolean;
  status?: number;
  problem?: string | null;
  data?: Body;
  headers?: Record<string, string>;
  /** The request as it was sent. It contains the bearer token: never store or log it. */
  config?: { headers?: Record<string, unknown> };
  /** The address that was asked. */
  responseURL?: string;
  /** The id that the request carried, for reporting its failure and for sending a write again. */
  transactionId?: string;
}

/** The member has left, so nothing may be sent or answered in their name any more. */
export const GIVEN_UP: ServiceResponse<never> = { ok: false, problem: 'CANCEL_ERROR' };

/** The request never left the device. */
export const NOT_SENT: ServiceResponse<never> = { ok: false, problem: 'NOT_SENT' };

/** The status of an answer that this person isn't allowed to see. */
export const NO_RIGHT = 451;

/** The part of a response that may be kept in the store. */
export function storable<Body>({ ok, status, problem, data }: ServiceResponse<Body>): ServiceResponse<Body> {
  return { ok, status, problem, data };
}

/** Some back ends write null where others leave a field out. Null entries of lists are dropped too. */
export function withoutNulls<Value>(value: Value): Value;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(entry => entry !== null).map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value;
  // On old phones, building each record from its entries would take longer than parsing the answer.
  const known: Record<string, unknown> = { ...value };
  for (const name in known) {
    if (known[name] === null) delete known[name];
    else known[name] = withoutNulls(known[name]);
  }
  return known;
}

/** Whether an answer contains anything. An empty list does: it says that there is nothing. */
export function saysSomething(value: unknown): boolean {
  if (typeof value !== 'object' || Array.isArray(value)) return value !== undefined && value !== '';
  return value !== null && Object.values(value).some(saysSomething);
}

/** The digital back end puts its result into `data` of the body. */
export interface Envelope<Data> {
  data: Data;
}

/**
 * How back ends say whether they did what was asked. Without the code, the app can only tell members that it isn't known
 * yet.
 */
export interface Confirmation {
  /** "0", "000" and "MCS000" all mean yes. */
  responseCode: string;
  data?: unknown;
}

const YES = /^[A-Z]*0+$/;

/** Whether the answer contains no refusal: some writes are refused in the body, with a success status. */
export function isAccepted(answer: object | null | undefined) {
  const code = (answer as Confirmation | null | undefined)?.responseCode;
  return code === undefined || code === null || YES.test(String(code));
}

/** A status that rules out that anything was done. Others leave it open, or ask the app to wait. */
export const isCertainRefusal = (status: unknown): status is number =>
  Number(status) >= 400 && Number(status) < 500 && ![408, 409, 425, 429].includes(Number(status));
