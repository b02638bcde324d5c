import { Label } from '@/components/text/Label';
import { myAccount } from '@/member/account';
import { addressLines, mailingAddresses } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';

/** Where papers go. */
export function MailingAddress() {
  const { currentAddressFile } = useTexts('taxStatements');
  const account = useAnswer(myAccount, myAccount.calls.getMyAccount, {}).answer;
  const addresses = mailingAddresses(account?.data?.addresses);
  return addresses.length ? (
    <Label title={currentAddressFile} value={addresses.map(addressLines).join('\n\n')} />
  ) : null;
}
