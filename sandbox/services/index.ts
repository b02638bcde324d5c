import { readdirSync } from 'node:fs';
import { extname, join } from 'node:path';

// Every file in this folder answers for a back end: a new one needs no line here.
const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).sort();
for (const file of files) if (extname(file) === '.ts' && file !== 'index.ts') require(join(__dirname, file));
