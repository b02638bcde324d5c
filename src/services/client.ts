import { type ApisauceInstance, create } from 'apisauce';
import { endingInSilence } from '@/native/files/silence';
import { unstored } from '@/native/storage/unstored';
import { bodyOf, bodyReader, queryOf } from './body';
import { type BackEnd, fieldsOf, type Operation, pathOf, type ServiceContext } from './operation';
import { noteReach } from './reach';
import type { ServiceResponse } from './response';

/** In milliseconds without a byte in either direction. A large file may take as long as it needs. */
const LONGEST_SILENCE = 60_000;

interface ClientSettings {
  addressOf: (backEnd: BackEnd) => string;
  /** Called for each request, so that it carries the newest token. */
  headersOf: (backEnd: BackEnd, address: string) => Record<string, string>;
  context: () => ServiceContext;
  /** For tests: answers requests without a network. */
  fetch?: typeof fetch;
}

export interface ClientOptions {
  /** Cancels the request, which then fails with the problem "CANCEL_ERROR". */
  signal?: AbortSignal;
  /** Called with how much of the request has been sent, from 0 to 1. */
  onProgress?: (share: number) => void;
  /** When a write is sent again, the id of its first try: the back end does it only once. */
  transactionId?: string;
  /** Nobody is waiting for the answer, so requests that a member waits for go first. */
  canWait?: boolean;
}

export type Send = ReturnType<typeof makeSend>;

const isFullAddress = (path: string) => /^https?:\/\//.test(path);

/** One HTTP client for every back end. It never throws and never retries. */
export function makeSend({ addressOf, headersOf, context, fetch }: ClientSettings) {
  const client: ApisauceInstance = create({
    baseURL: '',
    headers: { 'Cache-Control': 'no-cache', Accept: 'text/html,application/json' },
  });
  if (fetch) Object.assign(client.axiosInstance.defaults, { adapter: 'fetch', env: { fetch } });

  return async function send<Request, Answer>(
    operation: Operation<Request, Answer>,
    request?: Request,
    { signal, onProgress, transactionId }: ClientOptions = {},
  ): Promise<ServiceResponse<Answer>> {
    const { device, newTransactionId } = context();
    let sentId: string | undefined;
    const ofThisRequest: ServiceContext = {
      device,
      newTransactionId: () => {
        sentId ??= transactionId ?? newTransactionId();
        return sentId;
      },
    };
    const path = pathOf(operation, request, ofThisRequest);
    const address = isFullAddress(path)
      ? path
      : `${addressOf(operation.backEnd).replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
    const fields = fieldsOf(operation, request, ofThisRequest);
    const { verb } = operation;
    const { type, body } = bodyOf(operation, fields);
    const sentAt = Date.now();
    const silence = endingInSilence(operation.timeLimit ?? LONGEST_SILENCE, signal);
    const response = await client.any<Answer>({
      method: verb,
      transformResponse: bodyReader(operation),
      url: address,
      headers: {
        ...(verb !== 'get' && { 'Content-Type': type }),
        ...operation.headers,
        ...(!operation.withoutToken && headersOf(operation.backEnd, address)),
      },
      auth: operation.credentials?.(request as Request),
      withCredentials: operation.setsCookie,
      signal: silence.signal,
      onDownloadProgress: silence.moved,
      // If anybody listens to the upload, browsers first ask the server for permission (a CORS preflight).
      ...(!operation.form && {
        onUploadProgress: ({ progress = 0 }) => {
          silence.moved();
          onProgress?.(progress);
        },
      }),
      ...(verb === 'get'
        ? { params: fields, paramsSerializer: { serialize: queryOf }, ...unstored(silence.moved) }
        : { data: body }),
    });
    const { ok, status, data, headers } = response;
    const problem = silence.finish() ? 'TIMEOUT_ERROR' : response.problem;
    noteReach(problem, sentAt);
    return {
      ok,
      status: status ?? undefined,
      problem,
      data: data ?? undefined,
      headers: headers as Record<string, string>,
      responseURL: address,
      transactionId: sentId,
    };
  };
}
