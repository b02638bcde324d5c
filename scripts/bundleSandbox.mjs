import { readdirSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';

const SERVICES = 'sandbox/services';

// A bundle can't read a folder while it runs, so this imports each of its files by name.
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

/** The sandbox as a single file, which starts three times as fast. Child processes use it too. */
export async function bundleSandbox() {
  if (process.env.SANDBOX_CODE) return process.env.SANDBOX_CODE;
  const outfile = resolve(`.expo/sandbox-${process.pid}.cjs`);
  // Imported late, because this file is loaded before the packages are installed.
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
