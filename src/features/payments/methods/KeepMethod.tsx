import { CheckBox } from '@/components/form/CheckBox';
import { useTexts } from '@/member/texts';

interface Choice {
  isKept: boolean;
  isPreferred: boolean;
}

interface KeepMethodProps {
  title: string;
  values: Choice;
  error?: string;
  change: (choice: Partial<Choice>) => void;
}

/** Whether a new card or account is there for the next payment too, and comes first then. */
export function KeepMethod({ title, values, error, change }: KeepMethodProps) {
  const { keepAsPreferred } = useTexts('payments');
  return (
    <>
      <CheckBox isChecked={values.isKept} onChange={isKept => change({ isKept })} error={error}>
        {title}
      </CheckBox>
      {values.isKept ? (
        <CheckBox isChecked={values.isPreferred} onChange={isPreferred => change({ isPreferred })}>
          {keepAsPreferred}
        </CheckBox>
      ) : null}
    </>
  );
}
