export const FLOW = {
  /** All later requests in the same flow must include it. */
  token: null as string | null,
};
export const keepToken = ({ token }: { token?: string | null }) => ({ token: token ?? null });
