import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';

/** The components around each place with a text, innermost first. Needs React's development build. */
const componentsOf = (page: Page, text: string) =>
  page
    .getByText(text)
    .or(page.getByLabel(text))
    .or(page.getByPlaceholder(text))
    .filter({ visible: true })
    .evaluateAll(nodes =>
      nodes.map(node => {
        interface Fiber {
          type?: { name?: string };
          _debugOwner?: Fiber;
        }
        const key = Object.keys(node).find(name => name.startsWith('__reactFiber$')) ?? '';
        const names: string[] = [];
        for (let fiber: Fiber | undefined = Reflect.get(node, key); fiber; fiber = fiber._debugOwner)
          names.push(fiber.type?.name ?? '');
        return names;
      }),
    );

/** The features' files by the components that they declare. Widgets are left out, as they draw any text. */
function filesByComponent() {
  const files = new Map<string, string[]>();
  const paths = readdirSync('src', { recursive: true, encoding: 'utf8' }).map(path => join('src', path));
  const isOwn = (path: string) =>
    path.endsWith('.tsx') &&
    !/(\.test|ForTest)\.tsx$/.test(path) &&
    !path.startsWith(join('src', 'components'));
  for (const path of paths.filter(isOwn))
    for (const [, name = ''] of readFileSync(path, 'utf8').matchAll(
      /^(?:export )?(?:default )?function (\w+)/gm,
    ))
      files.set(name, [...(files.get(name) ?? []), path]);
  return files;
}

/** Names the component that draws a text, and its file, with one line for each. */
export async function drawnBy(page: Page, text: string): Promise<string[]> {
  const files = filesByComponent();
  const found = (await componentsOf(page, text)).map(names => names.find(name => files.has(name)));
  const lines = found.map(name => name && `"${text}" is drawn by ${name}: ${files.get(name)?.join(' or ')}`);
  const known = [...new Set(lines)].filter(line => line !== undefined);
  return known.length ? known : [`Nobody is known to draw "${text}" here`];
}
