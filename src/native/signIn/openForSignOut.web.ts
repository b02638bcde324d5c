const LONG_ENOUGH = 10_000;

/** Browsers open no window by themselves, as when a session has run out: the provider's page does its work unseen. */
export async function openForSignOut(endpoint: string, query: Record<string, string>) {
  const frame = document.createElement('iframe');
  frame.hidden = true;
  frame.src = `${endpoint}?${new URLSearchParams(query)}`;
  document.body.append(frame);
  setTimeout(() => frame.remove(), LONG_ENOUGH);
}
