import { useSelector } from 'react-redux';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getPermissions } from '@/member/account/permissions';
import { canEdit } from '@/member/canEdit';
import { getCaregiverStatus } from '@/member/contracts';
import { getMemberInfo } from '@/member/memberInfo';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { AddressCard } from '../address/AddressCard';
import { useAddressLog } from '../address/useAddressLog';
import { ContactCard } from './ContactCard';
import { contactKinds } from './kinds';
import { useContactLog } from './useContactLog';

const KINDS = Object.keys(contactKinds) as (keyof typeof contactKinds)[];

/** Where the plan writes to the member and calls them. */
export default function ContactInformation() {
  const texts = useTexts('myAccount');
  const tell = useContactLog();
  const tellOfAddress = useAddressLog();
  const { state, answer, retry } = useAnswer(
    myAccount,
    myAccount.calls.getMyAccount,
    {},
    { takesHeld: true },
  );
  const rights = useSelector(getPermissions)?.contacts;
  const isCaregiver = useSelector(getCaregiverStatus);
  const { firstName = '' } = useSelector(getMemberInfo) ?? {};
  const { contacts } = answer?.data ?? {};
  const contactOf = (kind: string) => contacts?.find(({ type }) => type === kind);
  const email = contactOf('email');
  const mayConfirm = canEdit(rights, 'email') && email?.value && !email.verified;
  const mayEdit = !rights || KINDS.some(kind => canEdit(rights, kind));
  const isShown = (kind: keyof typeof contactKinds) => !rights || Boolean(rights[kind]);
  const phones = (['mobile', 'home'] as const).filter(isShown);
  return (
    <Screen>
      <PageState state={partState(state, contacts)} onRetry={retry}>
        <AppText variant="title">{mayConfirm ? texts.confirmYourEmail : texts.contactTitle}</AppText>
        {isCaregiver && firstName ? <AppText>{fill(texts.contactOf, { name: firstName })}</AppText> : null}
        {mayEdit ? null : <AppText variant="note">{texts.contactOnlyLook}</AppText>}
        {isShown('email') ? <ContactCard kind="email" contact={email} tell={tell} /> : null}
        {phones.length ? <SectionHeading title={texts.phone} /> : null}
        {phones.map(kind => (
          <ContactCard key={kind} kind={kind} contact={contactOf(kind)} tell={tell} />
        ))}
        <SectionHeading title={texts.address} />
        <AddressCard addresses={answer?.data?.addresses ?? []} tell={tellOfAddress} />
      </PageState>
    </Screen>
  );
}
