import type { PropsWithChildren } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { WaysToPay } from '@/services/member/payments';

interface WayCardProps extends PropsWithChildren {
  way: NonNullable<WaysToPay['ways']>[number];
  onCall: (number: string) => void;
}

/** A way to pay outside the app. */
export function WayCard({ way: { title, text, phone }, onCall, children }: WayCardProps) {
  const { callUs } = useTexts('payments');
  return (
    <Card style={{ gap: 4 }}>
      <AppText variant="bodyBold">{title}</AppText>
      <AppText>{text}</AppText>
      {phone ? (
        <AppButton
          kind="link"
          startsLeft
          title={phone}
          label={`${callUs}, ${phone}`}
          onPress={() => onCall(phone)}
          style={{ marginBottom: -10 }}
        />
      ) : null}
      {children}
    </Card>
  );
}
