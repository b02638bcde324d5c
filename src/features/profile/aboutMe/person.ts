import { createContext } from 'react';

/** The number on the plan of the person whose answers these are. Undefined for the member. */
export const PersonNumber = createContext<string | undefined>(undefined);

interface Answers {
  request: readonly object[];
}

/** Adds the person to a request, either to each answer or once for a single choice. */
export function forPerson<Body extends object>(body: Body, personNumber: string | undefined): Body {
  if (!personNumber) return body;
  if (!('request' in body)) return { personNumber, dependentPersonFlag: true, ...body };
  return { ...body, request: (body as Answers).request.map(answer => ({ ...answer, personNumber })) };
}
