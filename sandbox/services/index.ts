import { readdirSync } from 'node:fs';
import { extname, join } from 'node:path';

// Loads all files of this folder, so a new one doesn't have to be added here.
const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).sort();
for (const file of files) if (extname(file) === '.ts' && file !== 'index.ts') require(join(__dirname, file));
