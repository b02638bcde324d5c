import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { linkedPage, NavigationService } from '@/navigation/NavigationService';
import { getPreEffectiveStatus } from '../plan/contracts';
import { getMemberContractPlanName } from '../plan/memberFlags';
import { mayFollowLink } from './deepLinkRules';
import { useDeepLink } from './deepLinks';

/** Leads on who opened the app by a link, once the member's plan is known and nothing has to be settled first. */
export function useLinksFromOutside(isReady: boolean) {
  const { getState } = useStore<object>();
  const isHomeOpen = useRef(false);

  useDeepLink(({ destination, params }) => {
    const visitor = {
      flags: getMemberContractPlanName(getState()),
      isPreEffective: getPreEffectiveStatus(getState()),
      isHomeOpen: isHomeOpen.current,
    };
    if (!mayFollowLink(String(params?.reason ?? ''), visitor)) return;
    const page = linkedPage(destination, params);
    if (destination === 'home') NavigationService.openPages(page);
    else if (NavigationService.getRouteName() === 'home') NavigationService.open(destination, params);
    else NavigationService.openPages({ name: 'home' }, page);
  }, isReady);

  useEffect(() => {
    if (isReady) isHomeOpen.current = true;
  }, [isReady]);
}
