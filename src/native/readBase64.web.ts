/** The content of a file that the member has chosen. */
export async function readBase64(address: string): Promise<string> {
  const content = await (await fetch(address)).blob();
  const reader = new FileReader();
  const isRead = new Promise((resolve, reject) => {
    reader.onload = resolve;
    reader.onerror = reject;
  });
  reader.readAsDataURL(content);
  await isRead;
  return String(reader.result).split(',')[1] ?? '';
}
