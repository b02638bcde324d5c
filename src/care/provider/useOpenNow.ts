/*
 * Tells in words whether an office is open, judged by the clock at the office and not by the
 * member's. A state can have several time zones, so the status is worked out for each of them and
 * told only if they all agree.
 */
import { clockIn, zonesIn } from '@/format/zones';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTimeThere } from '@/member/useTimeThere';
import type { ProviderEntry } from '@/services/member/providerRecords';
import { fill } from '@/texts/fill';
import type { ProviderDetailsTexts } from '@/texts/providerDetails';
import { type Opening, openStatus } from './openStatus';

export type Office = Opening & Pick<ProviderEntry, 'state' | 'address'>;

/**
 * Says whether the office is open now. Undefined if its possible time zones give different answers. With `closed`, it
 * also says when the office opens next.
 */
export function useOpenNow(
  office?: Office | null,
  closed?: Pick<ProviderDetailsTexts, 'opensToday' | 'closedUntil'>,
): string | undefined {
  const texts = { ...useTexts('providerSearch'), ...closed };
  const language = useLanguage();
  // The state in the first address wins over the one on the office itself.
  const zones = zonesIn(office?.address?.[0]?.state ?? office?.state);
  const timeThere = useTimeThere(zones);
  // With a single zone, `others` is empty and nothing can disagree. With none, `status` is
  // undefined, and so is the result.
  const [status, ...others] = zones.map(zone => openStatus(office, clockIn(zone)));
  // Each status is a new object, so the contents are compared. For an office open from 9 to 5,
  // 3:30 and 4:30 PM agree, but 4:30 and 5:30 PM don't.
  if (others.some(other => JSON.stringify(other) !== JSON.stringify(status))) return undefined;
  // Keeps a time such as "5:00 PM" from breaking across two lines.
  const unbroken = (time: string) => timeThere(time).replace(' ', '\u00a0');
  switch (status?.is) {
    case 'openAllDay':
      return texts.openAllDay;
    case 'openUntil':
    case 'opensToday':
      return fill(texts[status.is], { time: unbroken(status.time) });
    case 'closedUntil':
      return fill(texts.closedUntil, {
        day: language === 'es' ? status.day.toLowerCase() : status.day,
        time: unbroken(status.time),
      });
    default:
      return undefined;
  }
}
