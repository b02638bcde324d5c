import { Label } from '@/components/text/Label';
import { myAccount } from '@/member/account';
import { addressLines } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';

const MAILING = 'mailingAddress';

/** Where papers go: every address that the member named for mail, or else the first that the plan knows. */
function useMailingAddresses() {
  const account = useAnswer(myAccount, myAccount.calls.getMyAccount, {}).answer;
  const addresses = account?.data?.addresses ?? [];
  const named = addresses.filter(({ type }) => type === MAILING);
  return named.length ? named : addresses.slice(0, 1);
}

export function MailingAddress() {
  const { currentAddressFile } = useTexts('taxStatements');
  const addresses = useMailingAddresses();
  return addresses.length ? (
    <Label title={currentAddressFile} value={addresses.map(addressLines).join('\n\n')} />
  ) : null;
}
