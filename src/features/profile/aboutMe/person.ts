import { createContext } from 'react';

/** Whose answers these are: somebody's number on the plan, and nothing for the member's own. */
export const PersonNumber = createContext<string | undefined>(undefined);

interface Answers {
  request: readonly object[];
}

/** Says whose answers a request brings: with each of them, or once where it is one choice. */
export function forPerson<Body extends object>(body: Body, personNumber: string | undefined): Body {
  if (!personNumber) return body;
  if (!('request' in body)) return { personNumber, dependentPersonFlag: true, ...body };
  return { ...body, request: (body as Answers).request.map(answer => ({ ...answer, personNumber })) };
}
