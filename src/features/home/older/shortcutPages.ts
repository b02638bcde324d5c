import type { MainShortcut } from '@/member/shortcuts';

/** What the member chose comes before what always stays, a few on each page. */
export function pagesOf(shortcuts: readonly MainShortcut[], perPage: number) {
  const inOrder = [...shortcuts].sort((a, b) => Number(a.isMandatory) - Number(b.isMandatory));
  return Array.from({ length: Math.ceil(inOrder.length / perPage) }, (_, page) =>
    inOrder.slice(page * perPage, (page + 1) * perPage),
  );
}
