import { formatTime } from '@/format/formatTime';
import { readDate } from '@/format/readDate';
import { isElsewhere, isPlanZone, PLAN_ZONE } from '@/format/zones';
import { useLanguage, useTranslated } from './useLanguage';

const english = {
  eastern: (time: string) => `${time} Eastern Time`,
  theirs: (time: string) => `${time} their time`,
};
const spanish: typeof english = {
  eastern: time => `${time}, hora del Este`,
  theirs: time => `${time}, hora de allá`,
};

/** The time zone for calls by the plan's nurses. */
export const PLAN_ZONES = [PLAN_ZONE];

/** Formats times of an office or nurse in these zones, and says whose they are if the phone is elsewhere. */
export function useTimeThere(zones: readonly string[]) {
  const language = useLanguage();
  const words = useTranslated(english, spanish);
  return (time: string, day?: string) => {
    const said = formatTime(time, language);
    if (!time || !isElsewhere(zones, day ? readDate(day) : undefined)) return said;
    return isPlanZone(zones) ? words.eastern(said) : words.theirs(said);
  };
}
