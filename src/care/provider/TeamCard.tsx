import type { ComponentProps } from 'react';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { fill } from '@/texts/fill';
import { CareProfile } from './CareProfile';

interface TeamCardProps extends ComponentProps<typeof CareProfile> {
  provider: CareTeamProvider;
  /** The member's own doctor. */
  isPhysician?: boolean;
  /** Somebody else follows them as the member's own doctor: their end is not that of their part in the network. */
  hasSuccessor?: boolean;
}

/** Where they see the member, and the number there. */
export const officeOf = (provider: CareTeamProvider) => {
  const office = provider.address?.[0] ?? provider;
  return { ...office, telephoneNumber: office.telephoneNumber || provider.telephoneNumber };
};

/** The card of somebody who looks after the member already. */
export function TeamCard({ provider, isPhysician, hasSuccessor, children, ...card }: TeamCardProps) {
  const { pcpUntil } = useTexts('careTeam');
  const language = useLanguage();
  const end = hasSuccessor ? provider.expirationDate : undefined;
  return (
    <CareProfile
      // The line below says when their time ends.
      provider={{ ...provider, ...officeOf(provider), ...(end && { expirationDate: undefined }) }}
      isHeaded={isPhysician}
      {...card}
    >
      {end ? (
        <AppText variant="small">
          {fill(pcpUntil, { date: formatDate(end, 'medium', { language }) ?? end })}
        </AppText>
      ) : null}
      {children}
    </CareProfile>
  );
}
