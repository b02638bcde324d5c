const LONGEST = 100;

/** A name that every file system takes, and in which nothing leads to another folder. */
export function fileName(title: string, extension: string): string {
  const clean = title
    .replace(/[\s/\\:*?"<>|\p{Cc}]+/gu, ' ')
    .slice(0, LONGEST)
    .replace(/^[ .]+|[ .]+$/g, '');
  return `${clean || 'Document'}.${extension}`;
}
