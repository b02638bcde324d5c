import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { myAccount } from '@/member/account';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { ask } from '@/slices/flowMiddleware';
import { documents } from '../state';
import { useDocumentEvent } from '../useDocumentEvent';

/** A copy on paper, to the address that the plan knows. */
export function MailedCopy({ form }: { form?: { formId: string; taxYear: string } }) {
  const texts = useTexts('taxStatements');
  const store = useStore();
  const tell = useDocumentEvent('TAX_DOCUMENTS');
  const consumerId = useSelector(getCurrentSelectedContract)?.hccId;
  const account = useAnswer(myAccount, myAccount.calls.getMyAccount, {}).answer;
  const [end, setEnd] = useState<'mailed' | 'mailFailed'>();
  const addresses = account?.data?.addresses ?? [];
  const address = addresses.find(({ type }) => type === 'mailingAddress') ?? addresses[0];

  const order = async () => {
    tell(texts.mailButtonTitle);
    const { taxYear = '', formId = '' } = form ?? {};
    const request = documents.actions.getTaxStatementsListRequest({ taxYear, formId, consumerId });
    const { ended } = await ask(store, request);
    setEnd(ended === 'succeeded' ? 'mailed' : 'mailFailed');
  };
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{texts.mailBodyContent1}</AppText>
      <AppText>{texts.currentAddressVerify}</AppText>
      {address ? (
        <Label
          title={texts.currentAddressFile}
          value={[address.addressLine1, address.city, address.state, address.postalCode]
            .filter(Boolean)
            .join(', ')}
        />
      ) : null}
      {end ? (
        <MessageBanner level={end === 'mailed' ? 'success' : 'error'}>{texts[end]}</MessageBanner>
      ) : null}
      {end === 'mailed' ? null : <AppButton kind="outlined" title={texts.mailButtonTitle} onPress={order} />}
    </Card>
  );
}
