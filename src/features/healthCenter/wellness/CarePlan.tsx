import FileHeart from 'lucide-react-native/icons/file-heart';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { getDSNPStatus } from '@/member/plan/memberFlags';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { careLaunchpad } from '../state';
import { useCareEvents } from '../useCareEvents';
import { useCareTexts } from '../useCareTexts';

/**
 * Only plans for special needs have a care plan. People who may only look at the plan can't see the member's health
 * data.
 */
export function useCarePlan() {
  const language = useLanguage();
  const hasPlan = useSelector((root: object) => getDSNPStatus(root) && !mayOnlyLook(root));
  const carePlan = useAnswer(
    careLaunchpad,
    careLaunchpad.calls.getDSNPDocumentId,
    hasPlan ? { docId: `care-plan-${language}` } : undefined,
  );
  return { pdf: carePlan.answer?.data?.pdfData, parts: hasPlan ? [carePlan] : [] };
}

/** The goals that the care team and the member have agreed on. */
export function CarePlan({ pdf }: ReturnType<typeof useCarePlan>) {
  const texts = useCareTexts();
  const tell = useCareEvents('HEALTH_WELLNESS');
  if (!pdf) return null;
  const open = () => {
    tell('DOWNLOAD_CARE_PLAN', texts.dsnpCTAButton);
    const label = 'user has clicked Download Care Plan PDF button';
    sendEvent('Health And Wellness Page', 'Download Care Plan Scenario', label);
    NavigationService.navigate('CommonPdfPage', { responseURL: `data:application/pdf;base64,${pdf}` });
  };
  return (
    <ActionCard
      icon={FileHeart}
      title={texts.dsnpTitle}
      text={texts.dsnpBody}
      links={[{ title: texts.dsnpCTAButton, onPress: open }]}
    />
  );
}
