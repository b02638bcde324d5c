import { readdirSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';

const SERVICES = 'sandbox/services';

// A bundle can't look into a folder while it runs, so it names each of its files.
const allServices = {
  name: 'all services',
  setup: ({ onLoad }) =>
    onLoad({ filter: /sandbox[\\/]services[\\/]index\.ts$/ }, () => {
      const names = readdirSync(SERVICES, { recursive: true }).filter(name => name.endsWith('.ts'));
      const others = names.filter(name => name !== 'index.ts').sort();
      const contents = others
        .map(name => `import ${JSON.stringify(`./${name.replaceAll('\\', '/')}`)};`)
        .join('\n');
      return { contents, resolveDir: SERVICES };
    }),
};

/** The sandbox as one file, which starts in a third of the time. The processes that this one starts find it, too. */
export async function bundleSandbox() {
  if (process.env.SANDBOX_CODE) return process.env.SANDBOX_CODE;
  const outfile = resolve(`.expo/sandbox-${process.pid}.cjs`);
  // Loaded only now: this file is read before the packages are there.
  const { build } = await import('esbuild');
  await build({
    entryPoints: ['sandbox/main.ts'],
    outfile,
    bundle: true,
    platform: 'node',
    packages: 'external',
    plugins: [allServices],
    logLevel: 'error',
  });
  process.once('exit', () => rmSync(outfile, { force: true }));
  process.env.SANDBOX_CODE = outfile;
  return outfile;
}
