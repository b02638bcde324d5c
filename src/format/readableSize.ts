/**
 * Divides by the largest fitting power of 1024; from 1024 GB on, the unit stays GB.
 */
const UNITS = ['Bytes', 'KB', 'MB', 'GB'];

/** "1.5 KB" for 1536 bytes. */
export function readableSize(bytes: number): string {
  const power = bytes > 0 ? Math.min(Math.floor(Math.log(bytes) / Math.log(1024)), UNITS.length - 1) : 0;
  return `${Number((bytes / 1024 ** power).toFixed(2))} ${UNITS[power]}`;
}
