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

/** What this device's wallet accepts: passes made by the plan, or the data of a card. */
export type Taken = 'passes' | 'cards' | undefined;

/** What is known before the device has answered, which takes a moment. */
export const takenAtFirst: Taken = undefined;

export async function readWallet(): Promise<Taken> {
  if (await passModule()?.canSavePass()) return 'passes';
  return (await walletModule()?.canSaveIdCard()) ? 'cards' : undefined;
}

/** Asks the member; resolves to whether the wallet has the pass now. Fails if the wallet can't read it. */
export const savePass = async (pass: string, _title: string) => (await passModule()?.savePass(pass)) ?? false;

/** The same for a card, in the JSON format of the wallet. */
export const saveIdCard = async (card: string) => (await walletModule()?.saveIdCard(card)) ?? false;
