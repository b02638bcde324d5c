import { buildAppWhenChanged, installPackages } from './prepare.mjs';
import { freePort } from './server.mjs';

const port = Number(process.env.PORT ?? 4000);
if ((await freePort(port)) !== port) {
  console.error(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm run sandbox`);
  process.exit(1);
}

installPackages();
buildAppWhenChanged();

await import('tsx');
await import('../sandbox/main.ts');
