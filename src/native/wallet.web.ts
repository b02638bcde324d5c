import { saveFile } from './files.web';
import type { Taken } from './wallet';

/** Browsers save a pass for the wallet of another device. */
export const readWallet = async (): Promise<Taken> => 'passes';

export async function savePass(base64: string, title: string) {
  await saveFile({ base64, title, extension: 'pkpass' });
  return true;
}

export const saveIdCard = async (_card: string) => false;
