import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { linkedPage, NavigationService } from '@/navigation/NavigationService';
import { getPreEffectiveStatus } from '../plan/contracts';
import { getMemberContractPlanName } from '../plan/memberFlags';
import { mayFollowLink } from './deepLinkRules';
import { useDeepLink } from './deepLinks';

/** Follows the link that opened the app, once the member's plan is known and nothing else comes first. */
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
