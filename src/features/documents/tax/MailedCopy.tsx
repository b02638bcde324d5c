import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { type SendingState, useSending } from '@/components/form/useSending';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { myAccount } from '@/member/account';
import { addressLines } from '@/member/addressLines';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { documents } from '../state';
import { useDocumentEvent } from '../useDocumentEvent';

/** A copy on paper, to the address that the plan knows. */
export function MailedCopy({ form }: { form?: { formId: string; taxYear: string } }) {
  const texts = useTexts('taxStatements');
  const tell = useDocumentEvent('TAX_DOCUMENTS');
  const consumerId = useSelector(getCurrentSelectedContract)?.hccId;
  const account = useAnswer(myAccount, myAccount.calls.getMyAccount, {}).answer;
  const addresses = account?.data?.addresses ?? [];
  const address = addresses.find(({ type }) => type === 'mailingAddress') ?? addresses[0];

  const words = { sent: texts.mailed, refused: texts.mailFailed, unknown: texts.mailUnknown };
  const order = useSending(documents.actions.getTaxStatementsListRequest, { isWritten: false, words });
  const news = (words as Partial<Record<SendingState, string>>)[order.state];

  const send = () => {
    tell(texts.mailButtonTitle);
    if (order.state === 'unknown') return order.findOut();
    const { taxYear = '', formId = '' } = form ?? {};
    return order.send({ taxYear, formId, consumerId });
  };
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{texts.mailBodyContent1}</AppText>
      <AppText>{texts.currentAddressVerify}</AppText>
      {address ? <Label title={texts.currentAddressFile} value={addressLines(address)} /> : null}
      {news ? (
        <MessageBanner level={order.state === 'sent' ? 'success' : 'error'}>{news}</MessageBanner>
      ) : null}
      {order.state === 'sent' ? null : (
        <AppButton kind="outlined" title={texts.mailButtonTitle} onPress={send} />
      )}
    </Card>
  );
}
