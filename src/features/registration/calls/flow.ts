export const FLOW = {
  /** Every later request of the same flow sends it back. */
  token: null as string | null,
};
export const keepToken = ({ token }: { token?: string | null }) => ({ token: token ?? null });
