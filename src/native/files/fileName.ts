const LONGEST = 100;

/** A name that every file system takes, and in which nothing leads to another folder. */
export function fileName(title: string, extension: string): string {
  const clean = title
    .replace(/[\s/\\:*?"<>|\p{Cc}]+/gu, ' ')
    .slice(0, LONGEST)
    .replace(/^[ .]+|[ .]+$/g, '');
  // Back ends name the extension, so it may hold anything too.
  const [ending = 'file'] = /^\w{1,10}/.exec(extension) ?? [];
  return `${clean || 'Document'}.${ending}`;
}
