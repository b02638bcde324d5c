import { randomBytes, scryptSync } from 'node:crypto';
import { memoryOf } from '../memory';
import { type DemoMember, members } from './members';

interface Account {
  userId: string;
  /** Until somebody chooses one, any password will do. */
  password?: { salt: string; hash: string; chosenAt: number };
}

/** What was chosen in the app, by member number. */
const chosen = () => memoryOf({ userId: 'accounts' }).get('chosen', () => new Map<string, Account>());

const tidy = (userId: string) => userId.trim().toLowerCase();

/** What this person signs in with; nothing for people without an account. */
export const userIdOf = ({ memberNumber, userId, hasAccount }: DemoMember): string | undefined =>
  chosen().get(memberNumber)?.userId ?? (hasAccount === false ? undefined : userId);

export const withAccount = (): readonly DemoMember[] => members.filter(userIdOf);

/** Whoever signs in with this user ID. */
export const memberOf = (userId: string) =>
  withAccount().find(member => tidy(userIdOf(member) ?? '') === tidy(userId));

const hashOf = (password: string, salt: string) => scryptSync(password, salt, 32).toString('hex');

export const hasChosenPassword = ({ memberNumber }: DemoMember) =>
  chosen().get(memberNumber)?.password !== undefined;

export const passwordSince = ({ memberNumber }: DemoMember) =>
  chosen().get(memberNumber)?.password?.chosenAt ?? 0;

/** Whether somebody who gave the password at this moment has given the one that counts now. */
export const isPasswordOf = (member: DemoMember, givenAt: number) => givenAt >= passwordSince(member);

export function isPassword({ memberNumber }: DemoMember, password: string) {
  const { salt, hash } = chosen().get(memberNumber)?.password ?? {};
  return salt === undefined || hashOf(password, salt) === hash;
}

/** The user ID and the password that somebody has chosen. From now on only these let them in. */
export function chooseCredentials({ memberNumber }: DemoMember, userId: string, password: string) {
  const salt = randomBytes(16).toString('hex');
  chosen().set(memberNumber, {
    userId: userId.trim(),
    password: { salt, hash: hashOf(password, salt), chosenAt: Date.now() },
  });
}
