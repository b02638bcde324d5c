import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { NO_ADDRESS } from '@/components/form/person/AddressFields';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { getPermissions } from '@/member/account/permissions';
import { addressLines, longZip } from '@/member/addressLines';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { MemberAddress } from '@/services/member/account';
import { textByKey } from '@/texts/textByKey';
import { AddressElsewhere } from './AddressElsewhere';
import { AddressForm } from './AddressForm';
import { addressTypes, addressWay, shownAddresses, type TellAddress, typeOfChange } from './addressRules';
import { useAddressForm } from './useAddressForm';

const HOME_STATE = 'KX';

interface AddressCardProps {
  addresses: readonly MemberAddress[];
  /** Reports the member's actions, for the page's log. */
  tell: TellAddress;
  /** Each address has its own button to change it. By default, a single form asks which address is new. */
  changesEach?: boolean;
  /** Begins with the form, for members who came for it. */
  startsOpen?: boolean;
}

/** The member's home and mailing addresses, with buttons to change them. */
export function AddressCard({ addresses, tell, changesEach = false, startsOpen }: AddressCardProps) {
  const texts = useTexts('myAccount');
  const rules = useSelector(getPermissions);
  const flags = useSelector(getMemberContractPlanName);
  const [step, setStep] = useState<'shown' | 'edited' | 'saved'>(startsOpen ? 'edited' : 'shown');
  const way = addressWay({ rules, flags });
  const types = addressTypes({ rules, flags });
  const shown = shownAddresses(addresses, flags);
  // Prefills the state, because most people move within it.
  const entry = useAddressForm({ ...NO_ADDRESS, state: shown[0]?.state ?? HOME_STATE });
  const [first, ...others] = changesEach && entry.type ? [entry.type] : types;

  const edit = (type = entry.type) => {
    tell('edit', type);
    entry.setType(type);
    setStep('edited');
  };
  const isOpen = step === 'edited';
  return (
    <Card style={styles.card}>
      {shown.map(address => {
        const title = flags.isMedSupp ? texts.permanentAddressMedsupp : textByKey(texts, address.type ?? '');
        const type = types.find(known => known === typeOfChange(address));
        return (
          <View key={`${address.type} ${addressLines(address)}`} style={styles.row}>
            <Label
              title={title}
              value={addressLines(address, longZip)}
              variant="bodyBold"
              style={styles.address}
            />
            {changesEach && way === 'form' && type && !isOpen ? (
              <AppButton
                kind="link"
                title={texts.change}
                label={`${texts.change}: ${title}`}
                onPress={() => edit(type)}
              />
            ) : null}
          </View>
        );
      })}
      {shown.length ? null : <AppText>{texts.noAddressYet}</AppText>}
      {step === 'saved' ? <MessageBanner level="success">{texts.updateAddressSuccess}</MessageBanner> : null}
      {way === 'form' && first && isOpen ? (
        <AddressForm
          entry={entry}
          autoFocus
          types={[first, ...others]}
          tell={tell}
          onSaved={() => {
            entry.clear();
            setStep('saved');
          }}
          onCancel={() => {
            tell('cancel', entry.type);
            entry.clear();
            setStep('shown');
          }}
        />
      ) : null}
      {way === 'form' && !isOpen && !(changesEach && shown.length) ? (
        <AppButton kind="outlined" title={texts.changeAddress} onPress={() => edit()} />
      ) : null}
      {way === 'nobody' ? <PhoneText variant="note">{texts.onlyLook}</PhoneText> : null}
      {way === 'form' || way === 'nobody' ? null : <AddressElsewhere way={way} tell={tell} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  address: { flexGrow: 1, flexShrink: 1 },
});
