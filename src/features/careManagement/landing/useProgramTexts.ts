import { useSelector } from 'react-redux';
import { readDate } from '@/format/readDate';
import { getCurrentSelectedContract, getOrvStatus } from '@/member/contracts';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import type { ProgramText } from '@/texts/careManagement';

/** From this year on the plan's editors write texts for each year of Medicare. */
const FIRST_YEAR = 2026;

/** Medicare members know some texts by names of their own. */
const MEDICARE_NAMES: Readonly<Partial<Record<ProgramText, string>>> = {
  statsTitle: 'careInfoTitle',
  statContent1: 'infDesc1',
  statContent2: 'infDesc2',
  statContent3: 'infDesc3',
};

/** The plan's words for this member: those of their segment and year, where there are any. */
export function useProgramTexts() {
  const texts: Readonly<Record<string, string | undefined>> = { ...useTexts('careManagement') };
  const isMedicare = useSelector(getOrvStatus);
  const contract = useSelector(getCurrentSelectedContract);
  const { isMedSupp } = useSelector(getMemberContractPlanName);
  const start = readDate(contract?.planEffectiveDate ?? '')?.getFullYear() ?? 0;
  const year = !isMedSupp && start >= FIRST_YEAR ? new Date().getFullYear() : '';

  const say = (name: ProgramText) => {
    const own = isMedicare
      ? (texts[`${name}M${year}`] ?? texts[`${name}M`] ?? texts[MEDICARE_NAMES[name] ?? ''])
      : undefined;
    return own ?? texts[name] ?? '';
  };
  /** All texts whose names begin so, in their order. */
  const sayAll = (start: string) =>
    Object.keys(texts).flatMap(name => (name.startsWith(start) && texts[name] ? [texts[name]] : []));
  return { say, sayAll };
}
