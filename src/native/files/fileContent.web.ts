const contentOf = async (address: string) => (await fetch(address)).blob();

/** The content of a file that the member has chosen. */
export async function readBase64(address: string): Promise<string> {
  const reader = new FileReader();
  const content = await contentOf(address);
  const isRead = new Promise((resolve, reject) => {
    reader.onload = resolve;
    reader.onerror = reject;
  });
  reader.readAsDataURL(content);
  await isRead;
  return String(reader.result).split(',')[1] ?? '';
}

/** In bytes. */
export const sizeOfFile = async (address: string): Promise<number> => (await contentOf(address)).size;
