/*
 * Lets the member pick one of the saved payment methods or go on to add another. If there are
 * none, `NoMethods` takes the place of the list, while the link for adding stays available in both
 * cases.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useTexts } from '@/member/texts';
import type { PaymentMethodRecord } from '@/services/member/payments';
import { methodOptions } from '../rules/methods';
import { NoMethods } from './NoMethods';

interface MethodChoiceProps {
  /**
   * May also be empty because loading isn't finished or has failed; `NoMethods` tells these cases
   * apart.
   */
  methods: readonly PaymentMethodRecord[];
  selected?: string | null;
  onSelect: (methodId: string) => void;
  onAdd: () => void;
  /**
   * Without methods the text itself isn't shown, but its presence turns the notice from 'info'
   * into 'error'.
   */
  error?: string;
}

/** Chooses a payment method, or opens the page for adding one. */
export function MethodChoice({ methods, selected, onSelect, onAdd, error }: MethodChoiceProps) {
  const texts = useTexts('payments');
  return (
    <>
      {methods.length ? (
        <RadioButtons
          title={texts.methodQuestion}
          options={methodOptions(methods, texts)}
          selected={selected}
          onSelect={onSelect}
          error={error}
        />
      ) : (
        <NoMethods isMissed={Boolean(error)} />
      )}
      <AppButton kind="link" title={texts.addMethod} onPress={onAdd} />
    </>
  );
}
