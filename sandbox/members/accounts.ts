import { randomBytes, scryptSync } from 'node:crypto';
import { memoryOf } from '../memory';
import { type DemoMember, members } from './members';

interface Account {
  userId: string;
  /** Until somebody chooses a password, any will do. */
  password?: { salt: string; hash: string; chosenAt: number };
}

/** What people have chosen in the app, by member number. */
const chosen = () => memoryOf({ userId: 'accounts' }).get('chosen', () => new Map<string, Account>());

const tidy = (userId: string) => userId.trim().toLowerCase();

/** The user ID with which this person signs in. Undefined for people without an account. */
export const userIdOf = ({ memberNumber, userId, hasAccount }: DemoMember): string | undefined =>
  chosen().get(memberNumber)?.userId ?? (hasAccount === false ? undefined : userId);

export const withAccount = (): readonly DemoMember[] => members.filter(userIdOf);

/** The member with this user ID. Requests may contain anything in its place. */
export const memberOf = (userId: unknown) =>
  withAccount().find(member => typeof userId === 'string' && tidy(userIdOf(member) ?? '') === tidy(userId));

const hashOf = (password: string, salt: string) => scryptSync(password, salt, 32).toString('hex');

export const hasChosenPassword = ({ memberNumber }: DemoMember) =>
  chosen().get(memberNumber)?.password !== undefined;

export const passwordSince = ({ memberNumber }: DemoMember) =>
  chosen().get(memberNumber)?.password?.chosenAt ?? 0;

/** Whether a password that somebody gave at that time is still the current one. */
export const isPasswordOf = (member: DemoMember, givenAt: number) => givenAt >= passwordSince(member);

export function isPassword({ memberNumber }: DemoMember, password: string) {
  const { salt, hash } = chosen().get(memberNumber)?.password ?? {};
  return salt === undefined || hashOf(password, salt) === hash;
}

/** Stores the user ID and password that somebody has chosen. From now on, only these work. */
export function chooseCredentials({ memberNumber }: DemoMember, userId: string, password: string) {
  const salt = randomBytes(16).toString('hex');
  chosen().set(memberNumber, {
    userId: userId.trim(),
    password: { salt, hash: hashOf(password, salt), chosenAt: Date.now() },
  });
}
