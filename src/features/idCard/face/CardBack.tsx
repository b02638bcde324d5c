import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import { getPhysicianOn } from '../selectors';
import { idCard } from '../state';
import { Facts, FactText } from './Facts';

/** On cards of these brands, the back explains what the member's own doctor does. */
const DOCTOR_ARRANGES_CARE = /VaskaCare|SimplyVaska/;

/** The back of the card: the primary care physician, and the conditions under which the plan pays. */
export function CardBack({ card }: { card: IdCardRecord }) {
  const texts = useTexts('idCard');
  const costs = useSelector((root: object) => idCard.read(root).virtualCard);
  const physician = useSelector((root: object) => getPhysicianOn(root, card));
  return (
    <>
      {physician ? <FactText fact={[texts.familyPractice, physician]} variant="bodyBold" /> : null}
      {DOCTOR_ARRANGES_CARE.test(card.brandName ?? '') ? (
        <AppText variant="note">{texts.pcpDisclaimer}</AppText>
      ) : null}
      <Facts
        facts={[
          [texts.deductible, costs?.healthDedInn],
          [texts.outOfPocket, costs?.healthOopInn],
          [texts.deductibleOutside, costs?.healthDedOon],
          [texts.outOfPocketOutside, costs?.healthOopOon],
          [texts.virtualSpecialist, costs?.virtualVisitSpecialist],
        ]}
      />
      <View>
        {texts.contacts.split('\n').map(line => (
          <PhoneText key={line} variant="small">
            {line}
          </PhoneText>
        ))}
      </View>
    </>
  );
}
