import { AppButton } from '@/components/buttons/AppButton';
import { DateField } from '@/components/calendar/DateField';
import { Card } from '@/components/cards/Card';
import { AmountInput } from '@/components/form/AmountInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { PaymentMethodRecord } from '@/services/member/payments';
import type { PaymentLine } from '../records';
import { methodOptions } from '../rules/methods';
import { amountProblem } from '../rules/paymentLines';
import { replaceDynamicValues } from '../rules/texts';

interface PaymentEntryProps {
  line: PaymentLine;
  number: number;
  methods: readonly PaymentMethodRecord[];
  /** The highest amount that can be paid. */
  most: number;
  /** The range of dates to choose from. Omitted for payments today. */
  days?: { first: string; last: string };
  onChange: (changed: Partial<PaymentLine>) => void;
  onRemove?: () => void;
}

/** One of several payments, with its amount, payment method and date. */
export function PaymentEntry({ line, number, methods, most, days, onChange, onRemove }: PaymentEntryProps) {
  const texts = useTexts('payments');
  const { paymentAmountError, paymentMethodError, dueDateError } = line;
  const problem = amountProblem(line.paymentAmount, most);
  return (
    <Card style={{ gap: 12 }}>
      <AppText variant="bodyBold">{replaceDynamicValues(texts.paymentNumber, { number })}</AppText>
      <AmountInput
        label={texts.amountLabel}
        value={line.paymentAmount.replace('$', '')}
        error={
          paymentAmountError && problem
            ? replaceDynamicValues(texts[problem], { amount: formatMoney(most) })
            : undefined
        }
        onBlur={() => line.paymentAmount && onChange({ paymentAmountError: problem !== undefined })}
        onChangeText={typed => onChange({ paymentAmount: typed && `$${typed}`, paymentAmountError: false })}
      />
      <DropDownButton
        title={texts.methodQuestion}
        placeholder={texts.chooseAMethod}
        entries={methodOptions(methods, texts)}
        selected={line.paymentMethod || null}
        error={paymentMethodError ? texts.methodRequired : undefined}
        onSelect={({ value, label }) =>
          onChange({ paymentMethod: value, paymentMethodLabel: label, paymentMethodError: false })
        }
      />
      {days ? (
        <DateField
          label={texts.dateLabel}
          {...days}
          value={formatDate(line.dueDate, 'yyyy-MM-dd') ?? ''}
          error={dueDateError ? texts.dateRequired : undefined}
          onChangeText={day =>
            onChange({ dueDate: formatDate(day, 'MM/dd/yyyy') ?? '', dueDateError: false })
          }
        />
      ) : null}
      {onRemove ? (
        <AppButton
          kind="smallLink"
          title={texts.removePayment}
          label={`${texts.removePayment}, ${replaceDynamicValues(texts.paymentNumber, { number })}`}
          onPress={onRemove}
        />
      ) : null}
    </Card>
  );
}
