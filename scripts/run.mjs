import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { buildAppWhenChanged, installPackages } from './prepare.mjs';

// Runs one of the project's programs, such as sandbox/main.ts, with the packages and the built app that it needs.
installPackages();
buildAppWhenChanged();

const [program] = process.argv.splice(2, 1);
await import('tsx');
await import(pathToFileURL(resolve(program)));
