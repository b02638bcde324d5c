import { useDispatch, useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { MailingAddress } from '../mail/MailingAddress';
import { OrderByMail } from '../mail/OrderByMail';
import { documents } from '../state';
import { useTaxEvents } from './useTaxEvents';

/** Orders a paper copy to the address that the plan has on file. */
export function MailedCopy({ form }: { form?: { formId: string; taxYear: string } }) {
  const texts = useTexts('taxStatements');
  const dispatch = useDispatch();
  const { tell, count } = useTaxEvents();
  const consumerId = useSelector(getCurrentSelectedContract)?.hccId;

  const order = () => {
    tell(texts.mail1095);
    count('Hard_Copy', 'Mail_1095B', texts.mailButtonTitle);
    const { taxYear = '', formId = '' } = form ?? {};
    return { taxYear, formId, consumerId };
  };
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{texts.mailBodyContent1}</AppText>
      {form?.taxYear ? <AppText>{`${texts.taxYear}: ${form.taxYear}`}</AppText> : null}
      <AppText>{texts.currentAddressVerify}</AppText>
      <MailingAddress />
      <OrderByMail
        // Another year counts as a new order.
        key={form?.formId}
        kind="outlined"
        title={texts.mailButtonTitle}
        creator={documents.actions.getTaxStatementsListRequest}
        orderOf={order}
        onSent={() => dispatch(documents.actions.getTaxStatementStatusRequest({ consumerId }))}
      />
    </Card>
  );
}
