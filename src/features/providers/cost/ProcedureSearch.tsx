import { type PropsWithChildren, useState } from 'react';
import { costCalls } from '@/care/calls/costCalls';
import {
  firstMissing,
  type ProcedureAnswers,
  ProcedureQuestions,
} from '@/care/procedures/ProcedureQuestions';
import { myCareTeam } from '@/care/state';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';

interface ProcedureSearchProps extends PropsWithChildren {
  provider: ProviderDetailsRecord;
  onChoose: (procedure: Procedure) => Promise<void>;
}

/** Searches this provider's procedures. The children are below the button. */
export function ProcedureSearch({ provider, onChoose, children }: ProcedureSearchProps) {
  const texts = useTexts('providerSearch');
  const tell = useWantedEvent();
  const [answers, setAnswers] = useKeptState<ProcedureAnswers>('procedure search', {});
  const [missing, setMissing] = useState<keyof ProcedureAnswers>();
  const { providerKey: providerId, providerAddressKey: addressKey, primarySpecialtyId } = provider;
  const { category, subCategory } = answers;
  const own = { providerId, addressKey, primarySpecialtyId };

  const categories = useAnswer(myCareTeam, costCalls.getProviderProcCategoriesRequest, own);
  const subCategories = useAnswer(
    myCareTeam,
    costCalls.getProviderProcSubCategoriesRequest,
    category ? { ...own, category } : undefined,
  );
  const codes = useAnswer(
    myCareTeam,
    costCalls.getProviderProcCodesRequest,
    category && subCategory ? { ...own, category, subCategory } : undefined,
  );

  const count = (name: string, { category, subCategory, procedure }: ProcedureAnswers) =>
    tell('FIND_CARE_DETAILS_NEW_COST', name, {
      procedureCategory: category,
      procedureSubCategory: subCategory,
      condition: category,
      procedure: procedure?.label,
    });
  const answer = (next: ProcedureAnswers) => {
    if (next.procedure) count('PROCEDURE_CODE_SELECTION', next);
    setAnswers(next);
    setMissing(undefined);
  };
  const submit = async () => {
    if (!answers.procedure) return setMissing(firstMissing(answers));
    count('VIEW_NEW_COST', answers);
    const asked = onChoose(answers.procedure);
    sendEvent('link_click', {
      medc_feature: 'find care',
      medc_page: 'findcare cost details new cost',
      medc_name: 'view new cost',
      link_text: 'view new cost',
      link_type: 'button',
    });
    return asked;
  };
  return (
    <ProcedureQuestions
      categories={categories}
      subCategories={subCategories}
      codes={codes}
      answers={answers}
      onAnswer={answer}
      missing={missing}
      titles={{
        category: texts.procedureCategory,
        subCategory: texts.procedureSubCategory,
        procedure: texts.procedureCode,
      }}
    >
      <AppButton kind="outlined" title={texts.viewNewCost} onPress={submit} />
      {children}
    </ProcedureQuestions>
  );
}
