import { saveFile } from '../files/files.web';
import type { Taken } from './wallet';

/** Browsers download the pass, and never learn whether it gets into a wallet. */
export const takenAtFirst: Taken = 'passes';
export const readWallet = async () => takenAtFirst;

export async function savePass(base64: string, title: string) {
  await saveFile({ base64, title, extension: 'pkpass' });
  return false;
}

export const saveIdCard = async (_card: string) => false;
