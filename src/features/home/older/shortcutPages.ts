import type { MainShortcut } from '@/member/links/shortcuts';

/** The ID card comes first, because somebody may be waiting for it at a counter. */
const isIdCard = ({ key }: MainShortcut) => key === 'idCard';

/** Splits the shortcuts into pages: the ID card, then those that the member has chosen, then the mandatory ones. */
export function pagesOf(shortcuts: readonly MainShortcut[], perPage: number) {
  const inOrder = [...shortcuts].sort(
    (a, b) => Number(isIdCard(b)) - Number(isIdCard(a)) || Number(a.isMandatory) - Number(b.isMandatory),
  );
  return Array.from({ length: Math.ceil(inOrder.length / perPage) }, (_, page) =>
    inOrder.slice(page * perPage, (page + 1) * perPage),
  );
}
