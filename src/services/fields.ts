import { given, type Made, present, sent } from './operation';

type Name<Request> = keyof NonNullable<Request> & string;

const each = <Request, Field>(names: Name<Request>[], fieldOf: (name: Name<Request>) => Field) =>
  Object.fromEntries(names.map(name => [name, fieldOf(name)]));

/** Fields that are sent under their own names, in this order. */
export const eachSent = <Request>(...names: Name<Request>[]) =>
  each<Request, ReturnType<typeof sent<Request>>>(names, name => sent<Request>(name));

export const eachGiven = <Request>(otherwise: unknown, ...names: Name<Request>[]) =>
  each<Request, ReturnType<typeof given<Request>>>(names, name => given<Request>(name, otherwise));

/** Lists that are left out unless they contain something. */
export const eachChosen = <Request>(...names: Name<Request>[]) =>
  each<Request, Made<Request>>(names, name => request => {
    const list: unknown = Reflect.get(Object(request), name);
    return Array.isArray(list) && list.some(Boolean) ? list : undefined;
  });

export const eachPresent = <Request>(otherwise: unknown, ...names: Name<Request>[]) =>
  each<Request, ReturnType<typeof present<Request>>>(names, name => present<Request>(name, otherwise));

/** Fields that are sent only when all of these are given. */
export const onlyWith = <Request>(names: Name<Request>[], fields: Record<string, Made<Request> | string>) =>
  Object.fromEntries(
    Object.entries(fields).map(([field, value]): [string, Made<Request>] => [
      field,
      (request, context) => {
        if (!names.every(name => Reflect.get(Object(request), name))) return undefined;
        return typeof value === 'function' ? value(request, context) : value;
      },
    ]),
  );
