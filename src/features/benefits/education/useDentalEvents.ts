import { useStore } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';

const PAGE = { capability: 'COVERAGE', subCapability: 'DENTAL_RESOURCES' };
const DISCLAIMER = { ...PAGE, subSubCapability: 'DISCLAIMER_DENTAL_PLANS' };

/** Counts what members press on the dental page. */
export function useDentalEvents() {
  const { getState } = useStore<object>();
  const trackPress = useTrackPress();
  const tell = (subSubCapability: string) => trackPress({ ...PAGE, subSubCapability });
  const count = (cta_name: string, cta_location: string) =>
    sendEvent('cta_click', { cta_type: 'Dental Education', cta_name, cta_location });

  return {
    tell,
    tellLink: (event: string, name: string, location: string) => {
      tell(event);
      count(name, location);
    },
    tellDisclaimer: (text: string) => {
      if (getOrvStatus(getState())) return trackPress(DISCLAIMER, text, { link_type: 'medc button' });
      tell(DISCLAIMER.subSubCapability);
      return count(`${text}Disclaimer`, 'Benefits');
    },
  };
}
