import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const file = process.env.SIGN_INS_IN;

/**
 * Keys, sessions and tokens. `npm start` names a file for them, so that nobody is signed out when the sandbox restarts with
 * changed code.
 */
export const kept = new Map<string, unknown>(
  file && existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : [],
);

if (file)
  kept.set = (name, value) => {
    Map.prototype.set.call(kept, name, value);
    writeFileSync(file, JSON.stringify([...kept]));
    return kept;
  };

/** The same value as before a restart. It must be JSON. */
export function keep<Value>(name: string, make: () => Value): Value {
  if (!kept.has(name)) kept.set(name, make());
  return kept.get(name) as Value;
}

/** Pages that have ended no longer know which app has opened them, so they lead to the one that was here last. */
export const noteApp = (address: string) => kept.set('app', address);
export const lastApp = () => String(kept.get('app') ?? '/');
