import { useSelector } from 'react-redux';
import { PhoneText } from '@/components/outside/PhoneText';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import { Facts, FactText } from './Facts';

/** The numbers on the card, of which the member's own is the largest. */
export function CardNumbers({ card }: { card: IdCardRecord }) {
  const texts = useTexts('idCard');
  const { planEffectiveDate } = useSelector(getCurrentSelectedContract) ?? {};
  const { alphaPrefix = '', memberNumber = '', tl, vk } = card;
  return (
    <>
      <FactText fact={[texts.memberNumber, `${alphaPrefix}${memberNumber}`]} variant="amountLarge" />
      <Facts
        facts={[
          [texts.groupNumber, card.groupNumber],
          [texts.effectiveDate, formatDate(planEffectiveDate, 'MM/dd/yyyy') ?? planEffectiveDate],
          [texts.rxBin, card.rxbin],
          [texts.rxPcn, card.rxpcn],
          [
            texts.memberServices,
            <PhoneText key="phone" variant="amount">
              {texts.memberServicesNumber}
            </PhoneText>,
          ],
          [texts.benefitPlan, tl && vk && `TL${tl} VK${vk}`],
        ]}
      />
    </>
  );
}
