import { requireOptionalNativeModule } from 'expo';

/** On iPhones. */
interface PassModule {
  canSavePass: () => Promise<boolean>;
  savePass: (pass: string) => Promise<boolean>;
}

/** On Androids. */
interface WalletModule {
  canSaveIdCard: () => Promise<boolean>;
  saveIdCard: (card: string) => Promise<boolean>;
}

const passModule = () => requireOptionalNativeModule<PassModule>('PassModule');
const walletModule = () => requireOptionalNativeModule<WalletModule>('WalletModule');

/** What the wallet of this device takes: passes that the plan has made, or what stands on a card. */
export type Taken = 'passes' | 'cards' | undefined;

export async function readWallet(): Promise<Taken> {
  if (await passModule()?.canSavePass()) return 'passes';
  return (await walletModule()?.canSaveIdCard()) ? 'cards' : undefined;
}

/** Asks the member, and tells whether the wallet has the pass then. Fails when it can't read it. */
export const savePass = async (pass: string, _title: string) => (await passModule()?.savePass(pass)) ?? false;

/** The same for a card, in the wallet's own JSON. */
export const saveIdCard = async (card: string) => (await walletModule()?.saveIdCard(card)) ?? false;
