/** The back end that answers. Each has its own address and headers. */
export type BackEnd =
  'member' | 'older' | 'doctorMatch' | 'login' | 'registration' | 'chat' | 'search' | 'cardProcessor';

/** What an operation may need besides its request. */
export interface ServiceContext {
  device: object;
  /** The request's own id: the same one each time its row asks for it. */
  newTransactionId: () => string;
}

export type Made<Request> = (request: Request, context: ServiceContext) => unknown;
type Fields<Request> = Readonly<
  Record<string, Made<Request> | string | number | boolean | null | readonly []>
>;

export interface Credentials {
  username: string;
  password: string;
}

/**
 * One call to a back end. The app sends it, the sandbox answers it, both with these types.
 *
 * In `path`, {tx} is a new transaction fragment and {name} the encoded value of that request field;
 * {+name} is a path or an address, taken as it is: never for what a member types.
 * A part in square brackets is left out when a value in it is missing.
 */
export interface Operation<Request = any, Answer = any> {
  readonly backEnd: BackEnd;
  readonly verb: 'get' | 'post' | 'put' | 'delete';
  readonly path: string;
  /** The fields in the order in which they are sent: as JSON body, or as query for "get". */
  readonly fields?: Fields<Request> | 'request' | ((request: Request, context: ServiceContext) => object);
  readonly form?: boolean;
  /** Sends the fields as separate parts, which may include files. */
  readonly multipart?: boolean;
  /** In milliseconds: how long the connection may be silent, where the usual minute is wrong. */
  readonly timeLimit?: number;
  readonly headers?: Readonly<Record<string, string>>;
  /** Sent without the member's access token, because the identity provider would refuse it. */
  readonly withoutToken?: boolean;
  /** Never waits for a new token: the renewal itself needs this request, or the member is leaving. */
  readonly goesAhead?: boolean;
  /** The answer sets or ends a cookie. Browsers keep those of other addresses only on request. */
  readonly setsCookie?: boolean;
  /** Tells the back end which plan is open. */
  readonly tellsPlan?: boolean;
  /** Tells the plan what the member does. Nobody waits for the answer, so other requests go first. */
  readonly canWait?: boolean;
  /** Null has a meaning in this answer. In all others it counts as a missing field. */
  readonly keepsNulls?: boolean;
  /** Answers with plain text or a web page. For other rows, either counts as no answer. */
  readonly answersText?: 'plain' | 'page';
  /** Signs the request in with HTTP basic authentication. */
  readonly credentials?: (request: Request) => Credentials | undefined;
  /** Never set: it only carries the types. */
  readonly types?: { request: Request; answer: Answer };
}

export type RequestOf<O> = O extends Operation<infer Request, any> ? Request : never;
export type AnswerOf<O> = O extends Operation<any, infer Answer> ? Answer : never;

/** The verbs of one back end. `post<Request, Answer>(path, fields)` makes a row; 'request' sends it as is. */
export function operationsOf(backEnd: BackEnd) {
  const row =
    (verb: Operation['verb']) =>
    <Request = void, Answer = unknown>(
      path: string,
      fields?: Operation<NonNullable<Request>>['fields'],
      options?: Omit<Operation<Request>, 'backEnd' | 'verb' | 'path' | 'fields' | 'types'>,
    ): Operation<Request, Answer> => ({
      backEnd,
      verb,
      path,
      fields: fields as Operation['fields'],
      ...options,
    });
  return { get: row('get'), post: row('post'), put: row('put'), remove: row('delete') };
}

type Name<Request> = keyof NonNullable<Request> & string;

const isPresent = (value: unknown) => value !== undefined && value !== null;
/** Any list or record counts as given, even an empty one; 0, false and "" don't. */
const isGiven = (value: unknown) => Boolean(value);

const read = (request: unknown, name: string) => (request as Record<string, unknown> | undefined)?.[name];

/** The request's field, left out if the request doesn't have it. */
export const sent =
  <Request>(name: Name<Request>): Made<Request> =>
  request =>
    read(request, name);

/** The request's field if it is given, else the default. */
export const given =
  <Request>(name: Name<Request>, otherwise: unknown): Made<Request> =>
  request =>
    isGiven(read(request, name)) ? read(request, name) : otherwise;

/** The request's field unless it is null or absent, else the default. */
export const present =
  <Request>(name: Name<Request>, otherwise: unknown): Made<Request> =>
  request =>
    isPresent(read(request, name)) ? read(request, name) : otherwise;

export const newId: Made<unknown> = (_request, context) => context.newTransactionId();

export function fieldsOf(operation: Operation, request: unknown, context: ServiceContext): unknown {
  const { fields } = operation;
  if (!fields) return undefined;
  if (fields === 'request') return request;
  if (typeof fields === 'function') return fields(request, context);
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      typeof value === 'function' ? value(request, context) : value,
    ]),
  );
}

export const transactionFragment = (id: string) =>
  `transactionId=${id}&sourceSystem=mobile&tenantId=CalveraVaska`;

export function pathOf({ path }: Operation, request: unknown, context: ServiceContext): string {
  const fieldOf = (name: string) => (typeof request === 'object' ? read(request, name) : request);
  const fill = (template: string) =>
    template.replace(/\{(\+?)(\w+)\}/g, (_match, asItIs: string, name: string) => {
      if (name === 'tx') return transactionFragment(context.newTransactionId());
      const value = fieldOf(name);
      if (!isPresent(value)) return '';
      return asItIs ? String(value) : encodeURIComponent(String(value));
    });
  const optional = /\[([^\]]*\{(\w+)\}[^\]]*)\]/g;
  return fill(
    path.replace(optional, (_match, part: string, name: string) => (isGiven(fieldOf(name)) ? part : '')),
  );
}
