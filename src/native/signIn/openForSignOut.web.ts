const LONG_ENOUGH = 10_000;

/** Browsers open no window without a press, as when a session has expired, so a hidden frame does it. */
export async function openForSignOut(endpoint: string, query: Record<string, string>) {
  const frame = document.createElement('iframe');
  frame.hidden = true;
  frame.src = `${endpoint}?${new URLSearchParams(query)}`;
  document.body.append(frame);
  setTimeout(() => frame.remove(), LONG_ENOUGH);
}
