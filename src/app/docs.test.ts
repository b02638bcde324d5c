import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { ALLOWED_HEADERS } from '../../sandbox/web/crossOrigin';
import { policyFor } from '../../sandbox/web/policy';

const ROOT = join(__dirname, '../..');
const read = (file: string) => readFileSync(join(ROOT, file), 'utf8');
const filesIn = (folder: string, ending: RegExp) =>
  readdirSync(join(ROOT, folder), { recursive: true, encoding: 'utf8' })
    .filter(file => ending.test(file))
    .map(file => join(folder, file));

test('whoever builds an app for a plan finds every setting that it reads', () => {
  const code = [
    'app.config.js',
    ...filesIn('src', /(?<!\.test)\.tsx?$/),
    ...filesIn('modules', /\.(ts|swift|kt)$/),
  ];
  const settings = new Set(
    code.flatMap(file => read(file).match(/EXPO_PUBLIC_\w+|APP_LINKS_DOMAIN|GOOGLE_SERVICES_FILE/g) ?? []),
  );
  const page = read('docs/a-plans-own-app.md');
  expect(settings).toContain('EXPO_PUBLIC_SERVER');
  expect([...settings].filter(name => !page.includes(`\`${name}\``))).toEqual([]);
});

test('a plan that sends the headers of the page for builders lets its members sign in', () => {
  const page = read('docs/a-plans-own-app.md');
  expect(page).toContain(policyFor());
  expect(page).toContain(ALLOWED_HEADERS.join(', '));
});

test('the pages for builders lead to files that are there', () => {
  const pages = ['README.md', ...['docs', 'src', 'sandbox'].flatMap(folder => filesIn(folder, /\.md$/))];
  const links = pages.flatMap(page =>
    [...read(page).matchAll(/\]\((?!https?:|#)([^)#]+)/g)].map(([, to = '']) => join(dirname(page), to)),
  );
  expect(links.length).toBeGreaterThan(50);
  expect(links.filter(link => !existsSync(join(ROOT, link)))).toEqual([]);
});

test('Macs and Windows, to which "Answers" and "answers" are one file, find the right one', () => {
  const modules = ['src', 'sandbox', 'e2e'].flatMap(folder => filesIn(folder, /\.tsx?$/));
  const names = new Map<string, string>();
  for (const name of modules.map(file => file.replace(/(\.web)?\.tsx?$/, ''))) {
    expect(names.get(name.toLowerCase()) ?? name).toBe(name);
    names.set(name.toLowerCase(), name);
  }
});
