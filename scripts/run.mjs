import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { installPackages } from './prepare.mjs';

// Runs one of the project's programs, such as e2e/look.mts, after installing missing packages.
installPackages();

const [program] = process.argv.splice(2, 1);
await import('tsx');
await import(pathToFileURL(resolve(program)));
