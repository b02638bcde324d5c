import { useState } from 'react';
import { costCalls } from '@/care/slice/costCalls';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';

interface ProcedureSearchProps {
  provider: ProviderDetailsRecord;
  onChoose: (procedure: Procedure) => Promise<void>;
}

interface Answers {
  category?: string;
  subCategory?: string;
  procedure?: Procedure;
}

/** Three questions, each answered from what the one before left, lead to a procedure of this provider. */
export function ProcedureSearch({ provider, onChoose }: ProcedureSearchProps) {
  const texts = useTexts('providerSearch');
  const tell = useFindCareEvent();
  const [{ category, subCategory, procedure }, setAnswers] = useKeptState<Answers>('procedure search', {});
  const [missing, setMissing] = useState<keyof Answers>();
  const { providerKey: providerId, providerAddressKey: addressKey, primarySpecialtyId } = provider;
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
  const procedures = codes.answer?.procedureCodes ?? [];

  const choose = (answers: Answers) => {
    setAnswers(answers);
    setMissing(undefined);
  };
  const wanted = (label?: string) => ({
    procedureCategory: category,
    procedureSubCategory: subCategory,
    condition: category,
    procedure: label,
  });
  const pick = (code: string) => {
    const picked = procedures.find(({ value }) => value?.code === code);
    tell('FIND_CARE_DETAILS_NEW_COST', 'PROCEDURE_CODE_SELECTION', wanted(picked?.label));
    choose({ category, subCategory, procedure: picked });
  };
  const submit = async () => {
    if (!category || !subCategory || !procedure)
      return setMissing(!category ? 'category' : !subCategory ? 'subCategory' : 'procedure');
    tell('FIND_CARE_DETAILS_NEW_COST', 'VIEW_NEW_COST', wanted(procedure.label));
    const asked = onChoose(procedure);
    sendEvent('link_click', {
      medc_feature: 'find care',
      medc_page: 'findcare cost details new cost',
      medc_name: 'view new cost',
      link_text: 'view new cost',
      link_type: 'button',
    });
    return asked;
  };

  const offered = categories.answer?.categories ?? [];
  return (
    <PageState
      state={categories.state === 'shown' && !offered.length ? 'empty' : categories.state}
      message={texts.noProcedures}
      onRetry={categories.retry}
    >
      <DropDownButton
        title={texts.procedureCategory}
        entries={offered}
        selected={category}
        onSelect={({ value }) => choose({ category: value })}
        placeholder={texts.chooseCategory}
        error={missing === 'category' ? texts.chooseCategory : undefined}
      />
      <DropDownButton
        title={texts.procedureSubCategory}
        entries={subCategories.answer?.subCategories ?? []}
        selected={subCategory}
        onSelect={({ value }) => choose({ category, subCategory: value })}
        placeholder={texts.chooseSubCategory}
        busy={Boolean(category) && subCategories.state === 'loading'}
        disabled={!category}
        error={missing === 'subCategory' ? texts.chooseSubCategory : undefined}
      />
      {category && subCategory ? (
        <PageState state={codes.state} onRetry={codes.retry}>
          <RadioButtons
            title={texts.procedureCode}
            options={procedures.flatMap(({ label, value }) => (value ? { label, value: value.code } : []))}
            selected={procedure?.value.code}
            onSelect={pick}
            error={missing === 'procedure' ? texts.chooseProcedure : undefined}
          />
        </PageState>
      ) : (
        <AppText variant="note">{texts.procedureHint}</AppText>
      )}
      <AppButton kind="outlined" title={texts.viewNewCost} onPress={submit} />
    </PageState>
  );
}
