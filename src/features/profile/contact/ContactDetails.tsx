import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { InfoTip } from '@/components/feedback/InfoTip';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { isSameNumber, knownContacts } from '@/member/account/contacts';
import { getPermissions } from '@/member/account/permissions';
import { canEdit } from '@/member/plan/canEdit';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { AddressCard } from '../address/AddressCard';
import type { TellAddress } from '../address/addressRules';
import { useStoredOptIn } from '../verification/useOptIn';
import { ContactCard } from './ContactCard';
import { contactKinds, type TellContact } from './kinds';

const KINDS = Object.keys(contactKinds) as (keyof typeof contactKinds)[];

interface ContactDetailsProps {
  /** Report the member's actions, for the page's log. */
  tell: TellContact;
  tellOfAddress: TellAddress;
  /** Each address has its own button to change it. */
  changesEach?: boolean;
  /** The member came to change the address. */
  changesAddress?: boolean;
}

/** The member's contact data, as far as the signed-in person may see it. */
export function ContactDetails(props: ContactDetailsProps) {
  const { tell, tellOfAddress, changesEach, changesAddress } = props;
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(
    myAccount,
    myAccount.calls.getMyAccount,
    {},
    { takesHeld: true },
  );
  const rights = useSelector(getPermissions)?.contacts;
  const isMedicare = useSelector(getOrvStatus);
  const contacts = knownContacts(answer?.data?.contacts);
  const contactOf = (kind: string) => contacts?.find(({ type }) => type === kind);
  const email = contactOf('email');
  const mayConfirm = canEdit(rights, 'email') && email?.value && !email.verified;
  const mayEdit = !rights || KINDS.some(kind => canEdit(rights, kind));
  const isShown = (kind: keyof typeof contactKinds) => !rights || Boolean(rights[kind]);
  const general = useTexts('general');
  const { textsNotMoved } = texts;
  const sms = useStoredOptIn('mobile', {
    ...general,
    notChanged: textsNotMoved,
    changeNotKnown: textsNotMoved,
  });
  /** The plan forgets what it may send to the old number. */
  const moveTexts = (number: string) => {
    if (sms.isOn) void sms.save(number, true);
    else if (sms.state !== 'shown' && !isSameNumber(number, contactOf('mobile')?.value))
      showAlert({ message: textsNotMoved });
  };
  const phones = (['mobile', 'home'] as const).filter(isShown);
  return (
    <PageState state={partState(state, contacts)} onRetry={retry}>
      <AppText variant="title">{mayConfirm ? texts.confirmYourEmail : texts.contactTitle}</AppText>
      {mayEdit ? null : <AppText variant="note">{texts.contactOnlyLook}</AppText>}
      {isShown('email') ? <ContactCard kind="email" contact={email} tell={tell} /> : null}
      {phones.length ? <SectionHeading title={texts.phone} /> : null}
      {phones.map(kind => (
        <ContactCard
          key={kind}
          kind={kind}
          contact={contactOf(kind)}
          tell={tell}
          onProven={kind === 'mobile' ? moveTexts : undefined}
        />
      ))}
      {sms.problem ? <MessageBanner level="error">{sms.problem}</MessageBanner> : null}
      <View style={styles.heading}>
        <SectionHeading title={texts.address} />
        {isMedicare ? <InfoTip title={texts.address}>{texts.permAddressInfo}</InfoTip> : null}
      </View>
      <AddressCard
        addresses={answer?.data?.addresses ?? []}
        tell={tellOfAddress}
        changesEach={changesEach}
        startsOpen={changesAddress}
      />
    </PageState>
  );
}

const styles = StyleSheet.create({ heading: { flexDirection: 'row' } });
