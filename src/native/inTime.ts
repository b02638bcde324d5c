const LONGEST_WAIT = 30_000;

/** Fails if the work takes longer than a member would wait. */
export async function inTime<Answer>(
  work: Promise<Answer>,
  late: Error,
  longest = LONGEST_WAIT,
): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(late), longest);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
