/*
 * Asks for a category, a kind of service and a procedure, then opens the provider search for that
 * procedure. Each answer enables the request for the next list, and all answers are kept together
 * in one state. If the category is already settled by the caller, its question is left out and
 * events are counted for the second page instead of the first, apart from those about the
 * category.
 */
import { useState } from 'react';
import { costCalls } from '@/care/calls/costCalls';
import {
  firstMissing,
  type ProcedureAnswers,
  ProcedureQuestions,
} from '@/care/procedures/ProcedureQuestions';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { EstimatePage } from '../EstimatePage';

interface CostEstimateCategoryProps {
  /** Already known from a suggestion, so the member isn't asked for it. */
  category?: string;
  /** The name of the page that the member comes from. */
  title?: string;
}

/** Leads to a single service, and from there to its providers and their prices. */
export default function CostEstimateCategory({ category: settled, title }: CostEstimateCategoryProps) {
  const texts = useTexts('providerSearch');
  const { navigate, pop } = useModule<CareScreens>();
  const tell = useFindCareEvent();
  const [answers, setAnswers] = useKeptState<ProcedureAnswers>('service', { category: settled });
  const [missing, setMissing] = useState<keyof ProcedureAnswers>();
  const { category, subCategory } = answers;

  const categories = useAnswer(myCareTeam, costCalls.getCategoriesRequest, settled ? undefined : {});
  const subCategories = useAnswer(myCareTeam, costCalls.getSubCategoriesRequest, category);
  // Needs both answers, since a kind of service is looked up within its category. Until then
  // `undefined` is passed in place of a question.
  const codes = useAnswer(
    myCareTeam,
    costCalls.getProcedureCodesRequest,
    category && subCategory ? { category, subCategory } : undefined,
  );

  const count = (name: string, { category, subCategory, procedure }: ProcedureAnswers) => {
    // Without a settled category, 'CONTINUE' counts for 'TRIAGE_COST_ONE'; with one, it counts for
    // 'TRIAGE_COST_TWO'. 'DROPDOWN_SERVICE' belongs to the second in both cases.
    const isFirstPage = name === 'DROPDOWN_CATEGORY' || (!settled && name !== 'DROPDOWN_SERVICE');
    tell(isFirstPage ? 'TRIAGE_COST_ONE' : 'TRIAGE_COST_TWO', name, {
      procedureCategory: category,
      condition: category,
      procedureSubCategory: subCategory,
      procedure: procedure?.label,
    });
  };
  const answer = (next: ProcedureAnswers) => {
    const { subCategory, procedure } = next;
    // The deepest answer names the event: a category with a subcategory but no procedure gives
    // 'DROPDOWN_SERVICE'. So `next` must no longer contain answers below the one that changed, or
    // the wrong event is counted.
    count(procedure ? 'PROCEDURE_CODE_SELECT' : subCategory ? 'DROPDOWN_SERVICE' : 'DROPDOWN_CATEGORY', next);
    setAnswers(next);
    setMissing(undefined);
  };
  const goOn = () => {
    // Without a procedure the first open question is marked, and neither the event nor the
    // navigation happens. The next answer clears the mark.
    if (!answers.procedure) return setMissing(firstMissing(answers));
    const { label, value } = answers.procedure;
    count('CONTINUE', answers);
    navigate('providerSearch', {
      wanted: {
        title: label,
        categoryCode: 'All',
        searchTerm: { code: value.code, type: 'procedure' },
        comingFrom: 'costTriage',
        costTriageValue: value,
      },
    });
  };
  const goBack = () => {
    if (settled) tell('SOS_STEP3_TRIAGE', 'BACK_ARROW');
    pop();
  };
  return (
    <EstimatePage
      step={3}
      count={3}
      onBack={goBack}
      title={title ?? (settled ? texts.procedureCategoryTitle : texts.costBrowseTitle)}
      note={settled ?? texts.costBrowseDesc}
      bottom={<AppButton title={texts.continueNext} onPress={goOn} />}
    >
      <ProcedureQuestions
        categories={settled ? undefined : categories}
        subCategories={subCategories}
        codes={codes}
        answers={answers}
        onAnswer={answer}
        missing={missing}
        titles={{
          category: texts.serviceCategoryTitle,
          subCategory: texts.serviceTypeTitle,
          procedure: texts.serviceCodeHeader,
        }}
      />
    </EstimatePage>
  );
}
