import { PageState } from '@/components/page/PageState';
import { Label } from '@/components/text/Label';
import { myAccount } from '@/member/account';
import { addressLines, mailingAddresses } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';

/** The address to which documents are sent. If it can't be loaded, the member can try again before ordering. */
export function MailingAddress() {
  const { currentAddressFile } = useTexts('taxStatements');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getMyAccount, {});
  const addresses = mailingAddresses(answer?.data?.addresses);
  if (addresses.length)
    return (
      <Label
        title={currentAddressFile}
        value={addresses.map(address => addressLines(address)).join('\n\n')}
      />
    );
  return state === 'failed' ? <PageState state={state} onRetry={retry} /> : null;
}
