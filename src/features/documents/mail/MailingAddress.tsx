import { PageState } from '@/components/page/PageState';
import { Label } from '@/components/text/Label';
import { addressLines } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { useMailingAddresses } from './useMailingAddresses';

/** The address to which documents are sent. If it can't be loaded, the member can try again before ordering. */
export function MailingAddress() {
  const { currentAddressFile } = useTexts('taxStatements');
  const { noAddressYet } = useTexts('myAccount');
  const { state, retry, addresses } = useMailingAddresses();
  if (addresses.length)
    return (
      <Label
        title={currentAddressFile}
        value={addresses.map(address => addressLines(address)).join('\n\n')}
      />
    );
  return state === 'loading' ? null : <PageState state={state} message={noAddressYet} onRetry={retry} />;
}
