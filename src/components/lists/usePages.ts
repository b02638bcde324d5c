import { useState } from 'react';

/** Splits a list that is fully loaded into pages for a `Pager`. */
export function usePages<Item>(items: readonly Item[], size = 10) {
  const [chosen, setPage] = useState(1);
  const pageCount = Math.ceil(items.length / size);
  // The list may have become shorter since.
  const page = Math.max(1, Math.min(chosen, pageCount));
  return { shown: items.slice((page - 1) * size, page * size), page, pageCount, onPage: setPage };
}
