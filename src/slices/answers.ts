import {
  isAccepted,
  isCertainRefusal,
  type ServiceResponse,
  saysSomething,
  storable,
} from '@/services/response';
import type { Call, StandardFailure, SuccessTest } from './call';

export const STANDARD_FAILURE_TEXT =
  "Oops! Looks like we're having trouble with your request. Please try again later.";

type Test = (response: ServiceResponse<any>) => boolean | undefined;

const hasBody: Test = ({ data }) => saysSomething(data);

const SUCCESS_TESTS: Record<Exclude<SuccessTest, Test>, Test> = {
  ok: ({ ok }) => ok,
  body: hasBody,
  'ok+body': response => response.ok && hasBody(response),
  'ok+body not -1': response => response.ok && hasBody(response) && String(response.data) !== '-1',
  'ok+confirmed': ({ ok, data }) => ok && (data?.responseCode === undefined ? undefined : true),
  'ok+innerData': ({ ok, data }) => ok && hasBody({ ok, data: data?.data }),
  '200': ({ status }) => String(status) === '200',
  'body status 200': ({ data }) => String(data?.status?.code) === '200',
};

const CONFLICT = 409;

function judge({ passes: test = 'ok' }: Call, response: ServiceResponse<any>) {
  if (typeof test === 'function') return test(response);
  // Some back ends refuse in the body although the status says success.
  return SUCCESS_TESTS[test](response) && isAccepted(response.data);
}

export const passes = (call: Call, response: ServiceResponse<any>): boolean => judge(call, response) === true;

/**
 * Whether something may have been done although its answer doesn't pass. Only a refusal rules that out: by
 * status, or in the body of a successful response.
 */
export function mayBeDone(call: Call, response: ServiceResponse<any>): boolean {
  if (!response.ok) return response.status !== CONFLICT && !isCertainRefusal(response.status);
  return judge(call, response) === undefined || !saysSomething(response.data);
}

export function resultOf(
  { gives = 'body' }: Call,
  response: ServiceResponse<any>,
  payload: unknown,
): unknown {
  if (typeof gives === 'function') return gives(response, payload);
  if (gives === 'nothing') return undefined;
  if (gives === 'response') return storable(response);
  return (gives === 'innerData' ? response.data?.data : response.data) ?? null;
}

export const standardFailure = (
  response: ServiceResponse<any>,
  message = STANDARD_FAILURE_TEXT,
): StandardFailure => ({ message, response: storable(response) });

export function failureOf(
  { fails = 'standard' }: Call,
  response: ServiceResponse<any>,
  state: object,
): unknown {
  if (typeof fails === 'function') return fails(response, state);
  if (fails === 'nothing') return undefined;
  return fails === 'standard' ? standardFailure(response) : response[fails];
}

/** The message for a back end's reason code. Codes are compared as text: 2 is not "02". */
export function getReasonMessage(
  reasons: Readonly<Record<string, string | undefined>>,
  code: unknown,
  fallback = STANDARD_FAILURE_TEXT,
): string {
  const known = code !== undefined && code !== null && Object.hasOwn(reasons, String(code));
  return (known && reasons[String(code)]) || fallback;
}
