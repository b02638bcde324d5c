import { useModule } from '@/navigation/useModule';
import type { AccountCategory } from '@/services/member/account';
import type { layouts } from '../screens';

/** Where a category of the account leads. */
export function useOpenCategory() {
  const { navigate } = useModule<typeof layouts.navreimagined>();
  return (category: AccountCategory, label: string) =>
    navigate('myAccountDetailPages', { data: category, parentLabel: label });
}
