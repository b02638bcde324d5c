import type { MainShortcut } from '@/member/links/shortcuts';

/** Somebody waits for it at a counter. */
const isIdCard = ({ key }: MainShortcut) => key === 'idCard';

/** The ID card, then what the member chose, then what always stays, a few on each page. */
export function pagesOf(shortcuts: readonly MainShortcut[], perPage: number) {
  const inOrder = [...shortcuts].sort(
    (a, b) => Number(isIdCard(b)) - Number(isIdCard(a)) || Number(a.isMandatory) - Number(b.isMandatory),
  );
  return Array.from({ length: Math.ceil(inOrder.length / perPage) }, (_, page) =>
    inOrder.slice(page * perPage, (page + 1) * perPage),
  );
}
