import { buildApp, installPackages } from './prepare.mjs';

installPackages();
buildApp();
console.log('It is in dist/.');
