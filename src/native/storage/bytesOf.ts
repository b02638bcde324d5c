/** Decodes base64. Documents have millions of bytes, so this is a plain loop. */
export function bytesOf(base64: string) {
  const letters = atob(base64);
  const bytes = new Uint8Array(letters.length);
  for (let place = 0; place < letters.length; place++) bytes[place] = letters.charCodeAt(place);
  return bytes;
}
