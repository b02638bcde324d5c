import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { SwitchRow } from '@/components/form/SwitchRow';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { announce } from '@/native/speech/announce';
import { fill } from '@/texts/fill';
import type { ConsentCardProps } from './cardProps';
import { itemOf } from './choices';

/** Letters in the app instead of by mail. Requires a confirmed email address, because the notices go there. */
export function PaperlessCard({ items, consents, tell, openContacts }: ConsentCardProps) {
  const texts = useTexts('myAccount');
  const right = useSelector(getPermissions)?.communicationPreferences?.EOB;
  const mayEdit = right === 'edit';
  const item = itemOf(items, 'EOB');
  if (!item || right === '') return null;
  const { paperless: isOn } = consents.choices;
  const isUnconfirmed = !item.verified;
  const missing = item.value ? fill(texts.confirmFirst, { address: item.value }) : texts.addFirst;
  const change = (next: boolean) => {
    tell('paperless', next);
    if (mayEdit && !(next && isUnconfirmed)) consents.choose({ paperless: next });
    else announce(mayEdit ? missing : texts.onlyLook);
  };
  return (
    <Card>
      <SwitchRow
        title={texts.paperless}
        note={texts.paperlessNote}
        value={isOn ? texts.on : texts.off}
        bold
        isOn={isOn}
        onChange={change}
      />
      {isUnconfirmed && mayEdit ? (
        <>
          <AppText variant="note">{missing}</AppText>
          <AppButton
            kind="smallLink"
            title={item.value ? texts.confirmEmail : texts.changeContactData}
            onPress={openContacts}
            style={styles.link}
          />
        </>
      ) : null}
      {mayEdit ? null : <PhoneText variant="note">{texts.onlyLook}</PhoneText>}
    </Card>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
