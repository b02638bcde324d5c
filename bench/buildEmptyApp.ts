import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** Builds bench/emptyApp with this app's packages in a new folder outside the project, which it returns. */
export function buildEmptyApp() {
  const folder = mkdtempSync(join(tmpdir(), 'empty-app-'));
  cpSync('bench/emptyApp', folder, { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  const builder = 'node_modules/expo/bin/cli';
  execFileSync(process.execPath, [builder, 'export', '--platform', 'web'], { cwd: folder, stdio: 'pipe' });
  return folder;
}
