/*
 * Shows one other person on the plan: their name, addresses, contacts and a further part loaded
 * from the profile feature. The person comes with the navigation, so the name is there at once,
 * while the addresses and contacts wait for a request with that person's number. The cards are
 * given no action, so nothing can be changed in them.
 */
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { aboutDependent } from '@/features/profile/screens';
import { fullName } from '@/format/people';
import { myAccount } from '@/member/account';
import { writeContact } from '@/member/account/contacts';
import { addressLines } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { Loaded } from '@/module/Loaded';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { FamilyMember } from '@/services/member/account';
import { textByKey } from '@/texts/textByKey';
import { ItemCard } from './ItemCard';

/**
 * What the plan knows about another person on the plan. Their data is only used here, because all other pages are about
 * the member.
 */
export default function MyAccountDependent({ person }: { person: FamilyMember }) {
  const texts = useTexts('myAccount');
  const { personNo } = person;
  // The request is tied to the person by personNo. The answer stays in this component, and the
  // option takesHeld, which the cards about the member pass, is not set here.
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getDependentAccount, {
    personNo,
    dependentPersonFlag: true,
  });
  // The empty lists let the two loops below run before there is an answer, or when the answer
  // lacks one of them.
  const { addresses = [], contacts = [] } = answer?.data ?? {};
  // An address is one text with line breaks, so "1 Main St\nSpringfield" becomes two lines on its
  // card, and a blank address becomes the text for "none yet". The part from the profile feature
  // stands outside PageState, so it doesn't depend on how the request for addresses and contacts
  // went.
  return (
    <>
      <AppHeader title="myAccount" />
      <Screen>
        <AppText variant="title">{fullName(person)}</AppText>
        <PageState state={partState(state, answer?.data)} onRetry={retry}>
          {addresses.map(address => (
            <ItemCard
              key={`${address.type} ${addressLines(address)}`}
              title={textByKey(texts, address.type ?? '')}
              lines={(addressLines(address) || texts.noneYet).split('\n')}
            />
          ))}
          {contacts.map(contact => (
            <ItemCard
              key={contact.type}
              title={textByKey(texts, contact.type)}
              lines={[writeContact(contact) || texts.noneYet]}
            />
          ))}
        </PageState>
        <Loaded load={aboutDependent} props={{ person }} name="account/aboutDependent" isPart />
      </Screen>
    </>
  );
}
