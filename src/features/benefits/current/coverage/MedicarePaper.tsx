import Download from 'lucide-react-native/icons/download';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { hasYearlyCare } from '@/member/plan/medicareYears';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { planYear } from '@/member/plan/planYear';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { medicareServiceIn } from '../../medicareServices';
import { openPage } from '../../openPage';

/** A link to a Medicare plan's document about vision, hearing or dental care. */
export function MedicarePaper({ category }: { category: string }) {
  const texts = useTexts('benefits');
  const trackPress = useTrackPress();
  const flags = useSelector(getMemberContractPlanName);
  const isMedicareMember = useSelector(getOrvStatus);
  const planEffectiveDate = useSelector(getCurrentSelectedContract)?.planEffectiveDate;
  const service = medicareServiceIn(category, flags);
  if (!service) return null;

  const open = () => {
    const press = { capability: 'OVERVIEW_DROPDOWN', subSubCapability: 'DOWNLOAD_PLAN_SUMMARY' };
    trackPress({ ...press, subCapability: service.subCapability }, texts.weydDwnldButnText);
    const isYearly =
      service.link === 'visionPdfLink' && hasYearlyCare({ isMedicareMember, flags, planEffectiveDate });
    const yearly = isYearly && texts[`visionPdfLink${Number(planYear(texts.currentEffectiveYr))}`];
    openPage(yearly || texts[service.link]);
  };
  return (
    <ActionCard
      icon={Download}
      title={texts[service.header]}
      text={texts[service.description]}
      links={[{ title: texts.weydDwnldButnText, onPress: open }]}
    />
  );
}
