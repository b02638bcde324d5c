/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const folder = mkdtempSync(join(tmpdir(), 'kept-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('somebody stays signed in when the sandbox restarts', () => {
  process.env.SIGN_INS_IN = join(folder, 'sign-ins.json');
  const start = (): typeof import('./tokens') => {
    jest.resetModules();
    return require('./tokens');
  };
  const token = start().tokenFor('ada');
  expect(start().checkToken(token)).toBe('ada');
  delete process.env.SIGN_INS_IN;
  expect(start().checkToken(token)).toBeUndefined();
});
