/*
 * Builds the log's events for the pages about outside apps and sends them with the same extra
 * fields. The names are put together from the app's status, so the spelling in `WORDS` ends up in
 * the log.
 */
import { useSelector } from 'react-redux';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTrackPress } from '@/member/useTrackPress';
import type { OutsideApp } from '@/services/member/account';

type Status = OutsideApp['Status'];

const APPS = 'Third-party App page';
const WORDS = { active: 'Active', stopped: 'Stopped', expired: 'Expired' } as const;

/** The log's events for a press in the list, and for returning from an app. */
const listEvent = (status: Status, press = '') => {
  // Without a status the names stay empty instead of containing "undefined". For `active` a given
  // `press` replaces the default `Status_Active_Details_CTA`; for `expired` it is ignored and
  // `Status_Expired_Details_CTA` is sent.
  const word = status && WORDS[status];
  const details = `Status_${word}_Details_CTA`;
  return {
    capability: word ? APPS : '',
    subCapability: word ? `Status_${word}` : '',
    subSubCapability: status === 'active' && press ? press : word ? details : press,
  };
};

const detailsEvent = (status: Status) => {
  // Only `expired` goes without the suffix: `stopped` gives `Status_Stopped_Details`, but
  // `expired` gives `Status_Expired`.
  const word = status && WORDS[status];
  return {
    capability: word ? `Status_${word}` : '',
    subCapability: word ? `Status_${word}${status === 'expired' ? '' : '_Details'}` : '',
    // The log uses this spelling.
    subSubCapability: word ? `${word}_Back_to_all_Third-Patry_Apps_CTA` : '',
  };
};

/** Logs what the member pressed, and whether a representative acts for them. */
export function useSharingEvent(hasRepresentative: boolean) {
  const trackPress = useTrackPress();
  const medc_platform = useSelector((root: object) => getCurrentSelectedContract(root)?.app);
  const send = (event: ReturnType<typeof listEvent>, more: object = {}) =>
    trackPress(event, 'Button Label', {
      link_type: 'medc button',
      medc_platform,
      rep_assigned: hasRepresentative ? 'yes' : 'no',
      ...more,
    });
  return {
    list: (status: Status, press?: string) => send(listEvent(status, press)),
    details: (status: Status) => send(detailsEvent(status)),
    // The status is fixed because only an app that still reads data can be stopped. This event
    // carries the representative under a second name besides `rep_assigned`.
    stop: () =>
      send(
        { capability: APPS, subCapability: 'Status_Active', subSubCapability: 'Confirm_StopSharing_CTA' },
        { is_rep_assigned: hasRepresentative ? 'yes' : 'no' },
      ),
  };
}
