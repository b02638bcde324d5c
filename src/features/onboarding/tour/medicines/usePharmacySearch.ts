import { useSelector } from 'react-redux';
import { PHARMACIES } from '@/care/kinds/codes';
import { getContractHome, getPermanentAddress } from '@/care/selectors';
import { myAccount } from '@/member/account';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { unboxYourPlan } from '../../state';

/**
 * Such as "12 Harbor Street Linden KX 90012". This is the member's home, not their mailing address. The contract's holds
 * as long as the account names no other.
 */
function getHome(root: object): string | null {
  const known = [...getContractHome(root), ...getPermanentAddress(root)];
  const home = known.findLast(({ type }) => type === 'permanentAddress');
  const { addressLine1, addressLine2, city, state, zipCode } = home ?? {};
  return [addressLine1, addressLine2, city, state, zipCode].filter(Boolean).join(' ') || null;
}

/** Finds a pharmacy in the member's network close to their home. */
export function usePharmacySearch() {
  const language = useLanguage();
  const account = useAnswer(myAccount, myAccount.calls.getMyAccount, {}, { takesHeld: true });
  const address = useSelector(getHome);
  const { cipid } = useSelector(getCurrentSelectedContract) ?? {};
  // An account may have loaded without having an address.
  const isKnown = address !== null || account.state === 'shown';
  const search = useAnswer(
    unboxYourPlan,
    unboxYourPlan.calls.getUrgentCarePharmacy,
    isKnown
      ? {
          language,
          address,
          categoryCode: PHARMACIES,
          applicationId: 'MWS',
          cipId: cipid ? String(cipid) : null,
        }
      : undefined,
  );
  const { state, retry } = isKnown ? search : account;
  const found = search.answer?.data?.provider?.providerList;
  const pharmacies = (found ?? []).filter(pharmacy => pharmacy?.displayName || pharmacy?.addressLine1);
  return { state: listState(state, found, pharmacies), retry, pharmacies };
}
