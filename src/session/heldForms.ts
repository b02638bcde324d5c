import { isOpenFor } from '@/native/storage/memberSeal';

export interface Kept {
  until: number;
  form: unknown;
}

/** What was written before a sign-in belongs to nobody yet. */
export const NOBODY = '';

/** By owner, then by name. */
export const owners = new Map<string, Map<string, Kept>>();

export const formsOf = (owner: string) => {
  const forms = owners.get(owner) ?? new Map<string, Kept>();
  owners.set(owner, forms);
  return forms;
};

/** A member's forms can be opened while they are signed in, nobody's at any time. */
export const canOpen = (owner: string) => owner === NOBODY || isOpenFor(owner);
