import { type ReactNode, useState } from 'react';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { useDownload } from '@/components/files/useDownload';
import { DropDownButton } from '@/components/form/DropDownButton';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { ask } from '@/slices/flowMiddleware';
import { documents } from '../state';
import { useDocumentEvent } from '../useDocumentEvent';

interface TaxFormsProps {
  /** The newest form is last. */
  forms: readonly { formId: string; taxYear: string }[];
  chosen?: string;
  onChoose: (formId: string) => void;
  /** Shown below the forms. */
  children: ReactNode;
}

/** The forms by year, which can be saved. */
export function TaxForms({ forms, chosen, onChoose, children }: TaxFormsProps) {
  const texts = useTexts('taxStatements');
  const store = useStore();
  const tell = useDocumentEvent('TAX_DOCUMENTS');
  const download = useDownload();
  const [hasFailed, setFailed] = useState(false);

  const save = async () => {
    if (!chosen) return;
    tell(texts.getStatement);
    setFailed(false);
    const request = documents.actions.getTaxStatementsDetailByIdRequest({ taxStatementId: chosen });
    const outcome = await ask(store, request);
    if (outcome.ended === 'void') return;
    const base64 = outcome.ended === 'succeeded' && outcome.answer?.data?.pdf;
    if (!base64) return setFailed(true);
    const year = forms.find(({ formId }) => formId === chosen)?.taxYear ?? '';
    await download({ base64, title: `Tax Statement ${year}`, extension: 'pdf' });
  };
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{texts.termsTaxSectionText1}</AppText>
      <DropDownButton
        title={texts.taxYear}
        entries={forms.map(({ formId, taxYear }) => ({ label: taxYear, value: formId }))}
        selected={chosen}
        onSelect={({ value }) => onChoose(value)}
      />
      {hasFailed ? <ErrorMessage>{texts.statementFailed}</ErrorMessage> : null}
      <AppButton title={texts.getStatement} onPress={save} />
      {children}
    </Card>
  );
}
