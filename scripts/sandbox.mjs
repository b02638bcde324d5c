import { buildAppWhenChanged, installPackages } from './prepare.mjs';

installPackages();
buildAppWhenChanged();

await import('tsx');
await import('../sandbox/main.ts');
