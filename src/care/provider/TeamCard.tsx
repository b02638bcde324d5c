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
  /** This is the member's own doctor. */
  isPhysician?: boolean;
  /** Another doctor will replace them as the member's own, so their end date isn't about the network. */
  hasSuccessor?: boolean;
}

/** The office where they see the member, with its phone number. */
export const officeOf = (provider: CareTeamProvider) => {
  const office = provider.address?.[0] ?? provider;
  return { ...office, telephoneNumber: office.telephoneNumber || provider.telephoneNumber };
};

/** The card of a provider who is already on the member's care team. */
export function TeamCard({ provider, isPhysician, hasSuccessor, children, ...card }: TeamCardProps) {
  const { pcpUntil } = useTexts('careTeam');
  const language = useLanguage();
  const end = hasSuccessor ? provider.expirationDate : undefined;
  return (
    <CareProfile
      // The line below shows when they stop being the member's doctor.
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
