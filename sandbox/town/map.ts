import { readFileSync } from 'node:fs';
import { Hono } from 'hono';
import { mapStyle } from './mapStyle';

/** The type of the map's names: Sarabun as distance fields, drawn with @mapbox/tiny-sdf. */
const LETTERS = 'sandbox/town/letters.pbf';

/** What the app's maps are drawn from. */
export const map = new Hono()
  .get('/style.json', context => {
    const glyphs = `${new URL(context.req.url).origin}/map/letters/{fontstack}/{range}.pbf`;
    return context.json({ ...mapStyle, glyphs });
  })
  .get('/letters/Sarabun-Regular/0-255.pbf', context =>
    context.body(readFileSync(LETTERS), 200, { 'Content-Type': 'application/x-protobuf' }),
  );
