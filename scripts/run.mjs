import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { installPackages } from './prepare.mjs';

// Runs one of the project's programs, such as e2e/look.mts, on a computer that may lack the packages for it.
installPackages();

const [program] = process.argv.splice(2, 1);
await import('tsx');
await import(pathToFileURL(resolve(program)));
