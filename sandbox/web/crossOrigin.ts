import { cors } from 'hono/cors';
import { isOnHost } from './isOnHost';

export const ALLOWED_HEADERS = [
  'Authorization',
  'Cache-Control',
  'Content-Type',
  'Contract-Number',
  'Principal-Party',
  'SOURCE_SYSTEM',
];

/** In seconds: for so long, a browser doesn't ask again what the app may send. */
const HOUR = 3600;

/** Lets the app ask from another address than its back ends'. */
export const crossOrigin = cors({
  origin: (origin, { req }) => (isOnHost(origin, new URL(req.url).hostname) ? origin : undefined),
  allowHeaders: ALLOWED_HEADERS,
  credentials: true,
  maxAge: HOUR,
});
