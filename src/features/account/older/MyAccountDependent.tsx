import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { aboutDependent } from '@/features/profile/screens';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { myAccount } from '@/member/account';
import { addressLines } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { FamilyMember } from '@/services/member/account';
import { textByKey } from '@/texts/textByKey';
import { ItemCard } from './ItemCard';

/** What the plan knows of somebody on the member's plan. It stays on this page: all others speak of the member. */
export default function MyAccountDependent({ person }: { person: FamilyMember }) {
  const texts = useTexts('myAccount');
  const { personNo, firstName, lastName } = person;
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getDependentAccount, {
    personNo,
    dependentPersonFlag: true,
  });
  const { addresses = [], contacts = [] } = answer?.data ?? {};
  return (
    <>
      <AppHeader title="myAccount" />
      <Screen>
        <AppText variant="title">{[firstName, lastName].filter(Boolean).join(' ')}</AppText>
        <PageState state={partState(state, answer?.data)} onRetry={retry}>
          {addresses.map(address => (
            <ItemCard
              key={address.type}
              title={textByKey(texts, address.type ?? '')}
              lines={addressLines(address).split('\n')}
            />
          ))}
          {contacts.map(({ type, value = '' }) => (
            <ItemCard key={type} title={textByKey(texts, type)} lines={[formatPhoneNumber(value) ?? value]} />
          ))}
        </PageState>
        <Loaded load={aboutDependent} props={{ person }} name="account/aboutDependent" isPart />
      </Screen>
    </>
  );
}
