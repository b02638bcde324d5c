/*
 * Brings up the sandbox first, because the bundler is given its address, then has the app compiled
 * once so that faults show here. Both servers write to this terminal, and the closing of either
 * ends the script with code 1.
 */
import { installPackages } from './prepare.mjs';
import { compileStart, noteRunning } from './running.mjs';
import { freePort, startBundler, startSandboxFromSource } from './server.mjs';

/**
 * If 4000 is taken, the sandbox gets the port that was found instead. Later steps therefore use
 * the address each server reports, not the wanted number.
 */
async function portFor(name, wanted) {
  const port = await freePort(wanted);
  if (port !== wanted) console.log(`Port ${wanted} is taken, so the ${name} uses ${port}.`);
  return port;
}

if (process.env.CLOCK) {
  console.error('To try another day, use the built app, whose clock moves too: CLOCK=… npm run sandbox');
  process.exit(1);
}
installPackages();

console.log('Starting the sandbox: the back ends of the health plan, on this computer.');
const sandbox = await startSandboxFromSource(await portFor('sandbox', 4000));

console.log('Building the app: up to a minute the first time, then seconds.');
const bundler = await startBundler(await portFor('app', 8081), sandbox.address);

for (const { server } of [sandbox, bundler]) {
  server.stdout.pipe(process.stdout);
  server.stderr.pipe(process.stderr);
  server.once('close', () => process.exit(1));
}

const ok = await compileStart(bundler.address);
await noteRunning({ sandbox: sandbox.address, app: bundler.address });

console.log(
  ok
    ? `\nThe app is ready: ${bundler.address}\nSign in as ada, any password. Ctrl+C ends it.\n`
    : `\nThe app has the fault shown above. Once it is mended, open ${bundler.address}\n`,
);
