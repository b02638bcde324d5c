import {
  createHmac,
  createPrivateKey,
  createPublicKey,
  generateKeyPairSync,
  randomUUID,
  sign,
  verify,
} from 'node:crypto';
import type { Context } from 'hono';
import { passwordSince } from '../members/accounts';
import type { DemoMember } from '../members/members';
import { keep } from './kept';
import { hasEnded, noteSignIn } from './signIns';

const key = keep('signing key', () =>
  generateKeyPairSync('rsa', { modulusLength: 2048 }).privateKey.export({ format: 'jwk' }),
);
const privateKey = createPrivateKey({ key, format: 'jwk' });
const publicKey = createPublicKey(privateKey);

/** The provider signs with this key. */
export const signingKeys = { keys: [{ ...key, kid: 'sandbox', use: 'sig', alg: 'RS256' }] };

/** The app's client ID. Outside apps of a member have tokens of the same provider, which don't work here. */
export const CLIENT = 'member-app';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const decode = (part: string) => JSON.parse(Buffer.from(part, 'base64url').toString());
const now = () => Math.floor(Date.now() / 1000);

function signed(typ: string, claims: object) {
  const content = `${encode({ alg: 'RS256', typ })}.${encode(claims)}`;
  return `${content}.${sign('sha256', Buffer.from(content), privateKey).toString('base64url')}`;
}

/** An access token like the provider's, for tests without a sign-in. */
export function tokenFor(userId: string, seconds = 3600, session = '', client = CLIENT) {
  noteSignIn(session, userId);
  return signed('at+jwt', { sub: userId, client_id: client, exp: now() + seconds, session });
}

/**
 * Tells a partner's app who a member is, for one minute. Other apps may read it on the way, so it opens nothing here.
 */
export const partnerTokenFor = (userId: string, partner: string) =>
  signed('JWT', { sub: userId, aud: partner, exp: now() + 60 });

export const tokenIn = ({ req }: Context) =>
  /^Bearer (.+)$/.exec(req.header('Authorization') ?? '')?.[1] ?? '';

/** The session of a token. It stays the same when the token is renewed. */
export const sessionIn = (token: string): string => decode(token.split('.')[1] ?? '').session ?? '';

/** The user ID in a valid access token of the app, if its sign-in hasn't ended. ID tokens don't count. */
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

const secret = keep('secret', randomUUID);

/** The key for data that a browser stores for a member. It stays the same until they choose a new password. */
export const deviceKeyOf = (member: DemoMember) =>
  createHmac('sha256', secret)
    .update(`${member.memberNumber} ${passwordSince(member)}`)
    .digest('base64');
