import type { Context } from 'hono';
import { providerOf } from '../providers';
import { portraitOf } from './portrait';

/** Answers a doctor's picture, by key or by the number in the country's register. */
export function photos(context: Context) {
  const [, key = ''] = /^(?:1?0+)?(\d+)\./.exec(context.req.param('file') ?? '') ?? [];
  const provider = providerOf(key);
  if (provider?.photo !== 'shown') return context.notFound();
  return context.body(new Uint8Array(portraitOf(provider)), 200, { 'Content-Type': 'image/png' });
}
