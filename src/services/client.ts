import { type ApisauceInstance, create } from 'apisauce';
import { type BackEnd, fieldsOf, type Operation, pathOf, type ServiceContext } from './operation';
import type { ServiceResponse } from './response';

const TIME_OUT = 60_000;
const JSON_BODY = 'application/json; charset=utf-8';
const FORM_BODY = 'application/x-www-form-urlencoded';

interface ClientSettings {
  addressOf: (backEnd: BackEnd) => string;
  /** Read when a request leaves, so that it carries the newest token. */
  headersOf: (backEnd: BackEnd) => Record<string, string>;
  context: () => ServiceContext;
  /** For tests: answers requests without a network. */
  fetch?: typeof fetch;
}

export type Send = ReturnType<typeof makeSend>;

const isFullAddress = (path: string) => /^https?:\/\//.test(path);

/** A body that breaks off is no answer. Text that never was JSON stays what it is. */
function readBody(body: unknown, headers?: { 'content-type'?: unknown }): unknown {
  if (typeof body !== 'string' || !body) return body;
  try {
    return JSON.parse(body);
  } catch (error) {
    if (String(headers?.['content-type']).includes('json')) throw error;
    return body;
  }
}

/** One HTTP client for every back end. It never throws and never retries. */
export function makeSend({ addressOf, headersOf, context, fetch }: ClientSettings) {
  const client: ApisauceInstance = create({
    baseURL: '',
    timeout: TIME_OUT,
    transformResponse: readBody,
    headers: { 'Cache-Control': 'no-cache', Accept: 'text/html,application/json' },
  });
  if (fetch) Object.assign(client.axiosInstance.defaults, { adapter: 'fetch', env: { fetch } });

  return async function send<Request, Answer>(
    operation: Operation<Request, Answer>,
    request?: Request,
  ): Promise<ServiceResponse<Answer>> {
    const path = pathOf(operation, request, context());
    const address = isFullAddress(path)
      ? path
      : `${addressOf(operation.backEnd).replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
    const fields = fieldsOf(operation, request, context());
    const { verb } = operation;
    const response = await client.any<Answer>({
      method: verb,
      url: address,
      headers: {
        ...(verb !== 'get' && { 'Content-Type': operation.form ? FORM_BODY : JSON_BODY }),
        ...operation.headers,
        ...(!operation.withoutToken && headersOf(operation.backEnd)),
      },
      auth: operation.credentials?.(request as Request),
      ...(verb === 'get' ? { params: fields } : { data: operation.form ? formOf(fields) : fields }),
    });
    const { ok, status, problem, data, headers } = response;
    return {
      ok,
      status: status ?? undefined,
      problem,
      data: data ?? undefined,
      headers: headers as Record<string, string>,
      responseURL: address,
    };
  };
}

const formOf = (fields: unknown) =>
  Object.entries(fields as Record<string, unknown>)
    .map(pair => pair.map(part => encodeURIComponent(String(part))).join('='))
    .join('&');
