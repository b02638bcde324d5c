import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import {
  getDelegations,
  getDentalRxLinkOutUrl,
  getMobileSupportedContracts,
  getRXLinkOut,
  isSameContract,
} from '@/member/plan/contracts';
import { openPlan, turnToWebPlan } from '@/member/plan/openPlan';
import { coversOnly, isServedByApp } from '@/member/plan/planRules';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { leaveAll } from '@/navigation/unsent';
import type { Contract, Delegation } from '@/services/member/session';
import { urlConfig } from '@/services/urlConfig';
import { login } from '@/session/login';
import type { Creator } from '@/slices/actions';

type Plan = Contract | Delegation;

/** In milliseconds, how long the chosen card is highlighted before the next page opens. */
const PAUSE = 1000;

const isPharmacyPlan = (plan: Contract) =>
  coversOnly(plan, 'Pharmacy') || plan.planName === 'VaskaMedicare Rx';

/** The web page for a plan that can only be opened on the website. */
export const webPageOf = (contract: Contract, root: object) =>
  isPharmacyPlan(contract)
    ? { responseURL: urlConfig.loginTargetUrl, contractData: contract }
    : {
        responseURL: getRXLinkOut(root) || getDentalRxLinkOutUrl(root) || urlConfig.publicSiteURL,
        contractData: null,
      };

/** Opens the plan whose card was pressed. Until it is open, further presses are ignored. */
export function usePlanChoice() {
  const store = useStore<object>();
  const texts = useTexts('interstitial');
  const [opening, setOpening] = useState<Plan>();
  const isTaken = useRef(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const open = (plan: Plan, listOf: (root: object) => readonly Plan[], select: Creator<number>) => {
    isTaken.current = true;
    setOpening(plan);
    pause.current = setTimeout(async () => {
      // A newer list may have come since the press, in another order or without this plan.
      const index = listOf(store.getState()).findIndex(listed => isSameContract(listed, plan));
      if (index >= 0) {
        // Closes the previous plan's pages first. Otherwise they would load their data again and receive the new plan's.
        NavigationService.leaveOthers();
        store.dispatch(select(index));
        await openPlan(store, { fromChoice: true });
      }
      isTaken.current = false;
      setOpening(undefined);
    }, PAUSE);
  };

  const isNotReady = ({ relationshipSyncFlag }: Plan) => {
    if (relationshipSyncFlag !== '0') return false;
    const openWebsite = () =>
      NavigationService.navigate('WebViewPage', { responseURL: urlConfig.loginTargetUrl });
    showAlert({
      title: texts.relationshipSyncHeader,
      message: texts.relationshipSyncMessage,
      buttons: [
        { title: texts.relationshipSyncCancel, cancels: true },
        { title: texts.relationshipSyncOK, onPress: openWebsite },
      ],
    });
    return true;
  };

  const chooseContract = (contract: Contract) => {
    if (isNotReady(contract) || isTaken.current) return;
    if (getMobileSupportedContracts(store.getState()).includes(contract) && isServedByApp(contract))
      leaveAll(() => open(contract, getMobileSupportedContracts, login.actions.changeSelectedContract));
    else
      leaveAll(() => {
        turnToWebPlan(store, contract);
        NavigationService.navigate('webView', webPageOf(contract, store.getState()));
      });
  };
  const chooseDelegation = (delegation: Delegation) => {
    if (isNotReady(delegation) || isTaken.current) return;
    leaveAll(() => open(delegation, getDelegations, login.actions.changeSelectedDelegation));
  };

  return { opening, chooseContract, chooseDelegation };
}
