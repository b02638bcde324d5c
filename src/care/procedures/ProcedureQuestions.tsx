import type { PropsWithChildren } from 'react';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import type { Answered } from '@/module/useAnswer';
import type { Option, Procedure } from '@/services/member/providers';

export interface ProcedureAnswers {
  category?: string;
  subCategory?: string;
  procedure?: Procedure;
}

type Question = keyof ProcedureAnswers;

interface ProcedureQuestionsProps extends PropsWithChildren {
  /** Omitted if the category is already known. */
  categories?: Answered<{ categories?: Option[] }>;
  subCategories: Answered<{ subCategories?: Option[] }>;
  codes: Answered<{ procedureCodes?: Procedure[] }>;
  answers: ProcedureAnswers;
  /** Receives all answers that are still valid. */
  onAnswer: (answers: ProcedureAnswers) => void;
  /** The first question that has no answer. */
  missing?: Question;
  titles: Readonly<Record<Question, string>>;
}

export const firstMissing = ({ category, subCategory, procedure }: ProcedureAnswers): Question | undefined =>
  !category ? 'category' : !subCategory ? 'subCategory' : procedure ? undefined : 'procedure';

/** Three questions that lead to one procedure. Each answer determines the options of the next question. */
export function ProcedureQuestions(props: ProcedureQuestionsProps) {
  const { categories, subCategories, codes, answers, onAnswer, missing, titles } = props;
  const texts = useTexts('providerSearch');
  const { category, subCategory, procedure } = answers;
  const offered = categories?.answer?.categories ?? [];
  const procedures = codes.answer?.procedureCodes ?? [];
  return (
    <PageState
      state={categories ? listState(categories.state, categories.answer?.categories) : 'shown'}
      message={texts.noProcedures}
      onRetry={categories?.retry}
    >
      {categories ? (
        <DropDownButton
          title={titles.category}
          entries={offered}
          selected={category}
          onSelect={({ value }) => onAnswer({ category: value })}
          placeholder={texts.chooseCategory}
          error={missing === 'category' ? texts.chooseCategory : undefined}
        />
      ) : null}
      <PageState
        state={subCategories.state === 'loading' ? 'shown' : subCategories.state}
        onRetry={subCategories.retry}
      >
        <DropDownButton
          title={titles.subCategory}
          entries={subCategories.answer?.subCategories ?? []}
          selected={subCategory}
          onSelect={({ value }) => onAnswer({ category, subCategory: value })}
          placeholder={texts.chooseSubCategory}
          busy={Boolean(category) && subCategories.state === 'loading'}
          disabled={!category}
          error={missing === 'subCategory' ? texts.chooseSubCategory : undefined}
        />
      </PageState>
      {category && subCategory ? (
        <PageState state={codes.state} onRetry={codes.retry}>
          <RadioButtons
            title={titles.procedure}
            options={procedures.flatMap(({ label, value }) => (value ? { label, value: value.code } : []))}
            selected={procedure?.value.code}
            onSelect={code =>
              onAnswer({
                category,
                subCategory,
                procedure: procedures.find(({ value }) => value?.code === code),
              })
            }
            error={missing === 'procedure' ? texts.chooseProcedure : undefined}
          />
        </PageState>
      ) : (
        <AppText variant="note">{texts.procedureHint}</AppText>
      )}
      {props.children}
    </PageState>
  );
}
