/*
 * Previews the member's doctor as a card with the specialty, the dates of a change of doctor, and
 * links to details, a call and directions. The data comes from the store through `getDoctor`.
 * Calls and directions are counted as events before they leave for the phone or the maps.
 */
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { handleMaps } from '@/components/outside/handleMaps';
import { useCall } from '@/components/outside/useCall';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { changeOf, type Doctor, getDoctor } from './doctor';
import { useOverlayWords } from './useOverlayWords';

const count = (label: string) => sendEvent('find care scenario', 'provider search', label);

/** The member's primary care physician. */
export function DoctorPane() {
  const doctor = useSelector(getDoctor);
  // Checking here lets `DoctorCard` rely on a doctor being there.
  return doctor ? <DoctorCard {...doctor} /> : null;
}

function DoctorCard(doctor: Doctor) {
  const words = useOverlayWords();
  const dial = useCall();
  const language = useLanguage();
  const { id, providerAddressKey, displayName = words.yourDoctor, primarySpecialty } = doctor;
  // Without a list of addresses, the doctor's record itself serves as the place. Only the first
  // address is used.
  const place = doctor.address?.[0] ?? doctor;
  // `||` also passes over an empty number, so the place's number is tried next.
  const number = doctor.telephoneNumber || place.telephoneNumber;
  const { from, until } = changeOf(doctor) ?? {};
  const dateOf = (date: Date) => formatDate(date, 'long', { language }) ?? '';

  const showDetails = () =>
    NavigationService.navigate('providerDetails', { providerKey: id, providerId: id, providerAddressKey });
  const call = (dialled: string) => {
    count('making call');
    dial(dialled);
  };
  const showWay = () => {
    count('open maps');
    handleMaps(place);
  };
  // Missing parts leave no gap: the text skips an absent specialty or date, the call needs a
  // number, and the directions need a first address line. Details are always offered.
  return (
    <ActionCard
      icon={Stethoscope}
      title={displayName}
      text={[
        primarySpecialty,
        from && `<b>${words.from(dateOf(from))}</b>`,
        until && `<b>${words.until(dateOf(until))}</b>`,
      ]
        .filter(Boolean)
        .join('\n')}
      links={[
        { title: words.details, onPress: showDetails },
        ...(number ? [{ title: words.call, onPress: () => call(number) }] : []),
        ...(place.addressLine1 ? [{ title: words.directions, onPress: showWay }] : []),
      ]}
    />
  );
}
