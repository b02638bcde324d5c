import { useState } from 'react';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** How many people can see a member's plan. */
export const MOST_FRIENDS = 7;

/** Explains why nobody else can be invited, and what the member can do. */
export function MostFriends({ count }: { count: number }) {
  const { ImpNote } = useTexts('myAccount');
  const { mxCaregiverMsg1, mxAddCaregiver, mxCaregiverMsg2 } = useTexts('careTeam');
  const [isClosed, setClosed] = useState(false);
  if (count < MOST_FRIENDS || isClosed || !mxCaregiverMsg1) return null;
  return (
    <MessageBanner level="warning" onClose={() => setClosed(true)}>
      <AppText variant="small">
        <AppText variant="smallBold">{`${ImpNote}: `}</AppText>
        {`${mxCaregiverMsg1} `}
        <AppText variant="smallBold">{`${mxAddCaregiver} `}</AppText>
        {mxCaregiverMsg2}
      </AppText>
    </MessageBanner>
  );
}
