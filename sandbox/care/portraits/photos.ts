import type { Context } from 'hono';
import { providerOf } from '../providers';
import { logoNamed } from './logos';
import { portraitOf } from './portrait';

function png(context: Context, picture: Buffer) {
  // A browser's cache would show the next person which doctors somebody has looked at.
  if (context.req.header('Sec-Fetch-Dest')) context.header('Cache-Control', 'no-store');
  return context.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png' });
}

/** Returns a doctor's picture by key or by national provider number, or a logo by name. */
export function photos(context: Context) {
  const file = context.req.param('file') ?? '';
  const logo = logoNamed(file.replace('.png', ''));
  if (logo) return png(context, logo);
  const [, key = ''] = /^(?:1?0+)?(\d+)\./.exec(file) ?? [];
  const provider = providerOf(key);
  if (provider?.photo !== 'shown') return context.notFound();
  return png(context, portraitOf(provider));
}
