import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { getPermissions } from '@/member/account/permissions';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import type { MemberAddress } from '@/services/member/account';
import { textByKey } from '@/texts/textByKey';
import { useContactEvent } from '../useContactEvent';
import { AddressElsewhere } from './AddressElsewhere';
import { AddressForm } from './AddressForm';
import { addressTypes, addressWay, shownAddresses } from './addressRules';

const HOME_STATE = 'KX';
const ZIP_LENGTH = 5;

/** "90012-1234", as the plan keeps it. */
const longZip = (postalCode = '') =>
  postalCode && `${postalCode.slice(0, ZIP_LENGTH)}-${postalCode.slice(ZIP_LENGTH)}`;

const linesOf = ({ addressLine1, addressLine2, city, state, postalCode }: MemberAddress) =>
  [addressLine1, addressLine2, `${city}, ${state} ${longZip(postalCode)}`].filter(Boolean).join('\n');

/** Where the member lives and gets mail, and the way to a new address. */
export default function AddressCard({ addresses }: { addresses: readonly MemberAddress[] }) {
  const texts = useTexts('myAccount');
  const tell = useContactEvent();
  const rules = useSelector(getPermissions);
  const flags = useSelector(getMemberContractPlanName);
  const [step, setStep] = useState<'shown' | 'edited' | 'saved'>('shown');
  const way = addressWay({ rules, flags });
  const [type, ...otherTypes] = addressTypes({ rules, flags });
  const shown = shownAddresses(addresses, flags);
  const turn = (next: typeof step, event: string) => {
    tell(event);
    setStep(next);
  };
  return (
    <Card style={styles.card}>
      {shown.map(address => (
        <Label
          key={address.type}
          title={flags.isMedSupp ? texts.permanentAddressMedsupp : textByKey(texts, address.type ?? '')}
          value={linesOf(address)}
          variant="bodyBold"
        />
      ))}
      {shown.length ? null : <AppText>{texts.noAddressYet}</AppText>}
      {step === 'saved' ? <MessageBanner level="success">{texts.updateAddressSuccess}</MessageBanner> : null}
      {way === 'form' && type && step === 'edited' ? (
        <AddressForm
          types={[type, ...otherTypes]}
          homeState={shown[0]?.state ?? HOME_STATE}
          onSaved={() => setStep('saved')}
          onCancel={() => turn('shown', 'EDIT MAILING ADDRESS CANCEL')}
        />
      ) : null}
      {way === 'form' && step !== 'edited' ? (
        <AppButton
          kind="outlined"
          title={texts.changeAddress}
          onPress={() => turn('edited', 'EDIT ADDRESS')}
        />
      ) : null}
      {way === 'form' || way === 'nobody' ? null : <AddressElsewhere way={way} />}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
