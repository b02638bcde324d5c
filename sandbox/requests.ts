import type { Context } from 'hono';

interface NotedRequest {
  operation: string;
  method: string;
  /** Without the query, which may contain personal data. */
  path: string;
  time: number;
}

let noted: NotedRequest[] = [];

export const notedRequests = (): readonly NotedRequest[] => noted;
export const forgetRequests = () => {
  noted = [];
};

export function noteRequest(operation: string, { req: { method, path } }: Context) {
  noted.push({ operation, method, path, time: Date.now() });
}
