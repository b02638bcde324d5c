import { createHmac, createPublicKey, generateKeyPairSync, randomBytes, sign, verify } from 'node:crypto';
import { passwordSince } from '../members/accounts';
import type { DemoMember } from '../members/members';
import { hasEnded, noteSignIn } from './signIns';

const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const publicKey = createPublicKey(privateKey);

/** The provider signs with this key, made anew at each start. */
export const signingKeys = {
  keys: [{ ...privateKey.export({ format: 'jwk' }), kid: 'sandbox', use: 'sig', alg: 'RS256' }],
};

/** The app. Others that a member lets read something have tokens of the same provider, which open nothing here. */
export const CLIENT = 'member-app';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const decode = (part: string) => JSON.parse(Buffer.from(part, 'base64url').toString());
const now = () => Math.floor(Date.now() / 1000);

function signed(typ: string, claims: object) {
  const content = `${encode({ alg: 'RS256', typ })}.${encode(claims)}`;
  return `${content}.${sign('sha256', Buffer.from(content), privateKey).toString('base64url')}`;
}

/** An access token as the provider would give it, for tests that need no sign-in. */
export function tokenFor(userId: string, seconds = 3600, session = '', client = CLIENT) {
  noteSignIn(session, userId);
  return signed('at+jwt', { sub: userId, client_id: client, exp: now() + seconds, session });
}

/** Says for a minute who a member is, to a partner's app. It opens nothing here: on its way others may read it. */
export const partnerTokenFor = (userId: string, partner: string) =>
  signed('JWT', { sub: userId, aud: partner, exp: now() + 60 });

/** The sign-in that a token belongs to, also once it was renewed. */
export const sessionIn = (token: string): string => decode(token.split('.')[1] ?? '').session ?? '';

/** The user id in an access token that is the app's, still valid, and of a sign-in that goes on. An id token is none. */
export function checkToken(token: string): string | undefined {
  const [head = '', payload = '', signature = ''] = token.split('.');
  const isOurs = verify(
    'sha256',
    Buffer.from(`${head}.${payload}`),
    publicKey,
    Buffer.from(signature, 'base64url'),
  );
  if (!isOurs) return undefined;
  const { sub, client_id, exp, session } = decode(payload);
  const isForApp = decode(head).typ === 'at+jwt' && client_id === CLIENT;
  return isForApp && exp > now() && !hasEnded(session) ? sub : undefined;
}

const secret = randomBytes(32);

/** What a browser keeps for a member opens with this, at each of their sign-ins: until they choose a new password. */
export const deviceKeyOf = (member: DemoMember) =>
  createHmac('sha256', secret)
    .update(`${member.memberNumber} ${passwordSince(member)}`)
    .digest('base64');
