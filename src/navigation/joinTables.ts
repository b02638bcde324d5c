type Intersection<Each> = (Each extends unknown ? (each: Each) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never;

/**
 * Joins the tables of several features: `joinTables('route', { claims, payments })`. If two of them have the
 * same name, one would silently replace the other, so the app refuses to start.
 */
export function joinTables<Tables extends Readonly<Record<string, object>>>(
  what: string,
  tables: Tables,
): Intersection<Tables[keyof Tables]> {
  const owners = new Map<string, string>();
  for (const [owner, table] of Object.entries(tables))
    for (const name of Object.keys(table)) {
      const other = owners.get(name);
      if (other) throw new Error(`The ${what} "${name}" is declared twice: by "${other}" and by "${owner}"`);
      owners.set(name, owner);
    }
  return Object.assign({}, ...Object.values(tables));
}
