import { readFileSync } from 'node:fs';
import { Hono } from 'hono';
import { mapStyle } from './mapStyle';

/** The font of the map's names: Sarabun as distance fields, created with @mapbox/tiny-sdf. */
const LETTERS = 'sandbox/town/letters.pbf';

/** The style and the font of the app's maps. */
export const map = new Hono()
  .get('/style.json', context => {
    const glyphs = `${new URL(context.req.url).origin}/map/letters/{fontstack}/{range}.pbf`;
    return context.json({ ...mapStyle, glyphs });
  })
  .get('/letters/Sarabun-Regular/0-255.pbf', context =>
    context.body(readFileSync(LETTERS), 200, { 'Content-Type': 'application/x-protobuf' }),
  );
