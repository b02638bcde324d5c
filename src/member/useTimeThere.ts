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

/** For the calls of the plan's nurses. */
export const PLAN_ZONES = [PLAN_ZONE];

/** Writes the times of an office or of a nurse, who are in one of these zones. A phone in another one says whose they are. */
export function useTimeThere(zones: readonly string[]) {
  const language = useLanguage();
  const words = useTranslated(english, spanish);
  return (time: string, day?: string) => {
    const said = formatTime(time, language);
    if (!time || !isElsewhere(zones, day ? readDate(day) : undefined)) return said;
    return isPlanZone(zones) ? words.eastern(said) : words.theirs(said);
  };
}
