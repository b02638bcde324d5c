// Browsers have all of this built in. The phones' library would delay the first screen.
export const randomUUID = () => crypto.randomUUID();

export async function digest(text: string): Promise<string> {
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text)));
  return Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');
}
