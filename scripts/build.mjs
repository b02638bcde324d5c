import { buildApp, installPackages } from './prepare.mjs';

installPackages();
buildApp();
