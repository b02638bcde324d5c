/*
 * Offers to save a payment method and, only while that is ticked, to make it the preferred one.
 * The choice itself is held by the surrounding form: each box reports just its own field through
 * `change`.
 */
import { CheckBox } from '@/components/form/CheckBox';
import { useTexts } from '@/member/texts';

interface Choice {
  isKept: boolean;
  isPreferred: boolean;
}

/**
 * `error` appears at the first box only, as it concerns the consent to saving.
 */
interface KeepMethodProps {
  title: string;
  values: Choice;
  error?: string;
  change: (choice: Partial<Choice>) => void;
}

/** Options for saving a new card or account, and for making it the preferred one. */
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
