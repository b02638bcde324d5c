const LONGEST = 100;

/** A name that every file system accepts, and that can't lead to another folder. */
export function fileName(title: string, extension: string): string {
  const clean = title
    .replace(/[\s/\\:*?"<>|\p{Cc}]+/gu, ' ')
    .slice(0, LONGEST)
    .replace(/^[ .]+|[ .]+$/g, '');
  // The extension comes from back ends, so it may contain anything too.
  const [ending = 'file'] = /^\w{1,10}/.exec(extension) ?? [];
  return `${clean || 'Document'}.${ending}`;
}
