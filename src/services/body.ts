import type { Operation } from './operation';

/** Phones send a file by its location on the device, browsers as a Blob. */
export type SentFile = { uri: string; name: string; type: string } | Blob;

const isFile = (value: object): value is SentFile => value instanceof Blob || 'uri' in value;

/** Each entry of a list becomes a part of its own, under the list's name. */
function partsOf(fields: object): FormData {
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    for (const part of [value].flat()) {
      if (part === undefined || part === null) continue;
      if (typeof part !== 'object') body.append(name, String(part));
      else body.append(name, isFile(part) ? (part as Blob) : JSON.stringify(part));
    }
  }
  return body;
}

const joined = (fields: readonly (readonly [name: string, value: unknown])[]) =>
  fields.map(pair => pair.map(part => encodeURIComponent(String(part))).join('=')).join('&');

/** The fields at the end of an address, with "name[]" for each entry of a list, and without those that are null. */
export const queryOf = (fields: object) =>
  joined(
    Object.entries(fields)
      .filter(([, value]) => (value ?? null) !== null)
      .flatMap(([name, value]) =>
        Array.isArray(value) ? value.map(entry => [`${name}[]`, entry] as const) : [[name, value] as const],
      ),
  );

/** The fields in the format that the row asks for. */
export function bodyOf({ form, multipart }: Operation, fields: unknown) {
  if (multipart) return { type: 'multipart/form-data', body: partsOf(Object(fields)) };
  if (form)
    return { type: 'application/x-www-form-urlencoded', body: joined(Object.entries(Object(fields))) };
  return { type: 'application/json; charset=utf-8', body: fields };
}

const isWebPage = (text: string) => /^\s*<(!doctype|html)/i.test(text);

/**
 * If a call promises a record, anything else counts as no answer: plain text, a body that breaks off, or a
 * proxy's web page. For a failure, the status says enough.
 */
export const bodyReader =
  ({ answersText }: Operation) =>
  (body: unknown, _headers: unknown, status = 0): unknown => {
    if (typeof body !== 'string' || !body) return body;
    try {
      return JSON.parse(body);
    } catch (error) {
      if (answersText === 'page' || (answersText && !isWebPage(body))) return body;
      if (status >= 400) return undefined;
      throw error;
    }
  };
