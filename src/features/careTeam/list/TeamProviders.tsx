import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { ItemList } from '@/components/lists/ItemList';
import { AppText } from '@/components/text/AppText';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { TeamProvider } from './TeamProvider';
import { keyOf } from './useRemoval';

interface TeamProvidersProps {
  title: string;
  link?: { title: string; onPress: () => void };
  providers: readonly CareTeamProvider[];
  /** The text for an empty section. Without a text or link, an empty section is hidden. */
  none?: string;
  isPhysician?: boolean;
  /** The number on the contract of a relative whose care team this is. Omitted for the member. */
  relativeNumber?: string;
  /** Shows two cards side by side in landscape. */
  inPairs?: boolean;
  /** Returns the function to remove a provider, or undefined if that isn't allowed. */
  removing: (provider: CareTeamProvider) => (() => void) | undefined;
  /** Shown between the title and the cards. */
  children?: ReactNode;
}

/** The doctors or the places of a care team. */
export function TeamProviders(props: TeamProvidersProps) {
  const { title, link, providers, none, isPhysician, relativeNumber, inPairs = false } = props;
  const { removing, children } = props;
  const { width, height } = useWindowDimensions();
  if (!providers.length && !none && !link) return null;
  return (
    <>
      <SectionHeading title={title} link={link} />
      {children}
      {providers.length ? (
        <ItemList inPairs={inPairs && width > height && providers.length > 1}>
          {providers.map((provider, turn) => (
            <TeamProvider
              key={`${provider.relatedPartyId} ${keyOf(provider)}`}
              provider={provider}
              isPhysician={isPhysician}
              relativeNumber={relativeNumber}
              hasSuccessor={isPhysician && turn < providers.length - 1}
              onRemove={removing(provider)}
              onReplace={isPhysician ? link?.onPress : undefined}
            />
          ))}
        </ItemList>
      ) : none ? (
        <Card>
          <AppText variant="note">{none}</AppText>
        </Card>
      ) : null}
    </>
  );
}
