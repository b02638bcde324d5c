import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { TeamProvider } from './TeamProvider';
import { keyOf } from './useTeamChanges';

interface TeamProvidersProps {
  title: string;
  link?: { title: string; onPress: () => void };
  providers: readonly CareTeamProvider[];
  /** What an empty section says. Without it and a link there is none. */
  none?: string;
  isPhysician?: boolean;
  /** Two stand side by side on a device that lies on its side. */
  inPairs?: boolean;
  /** Gives nothing for a provider who may not be removed. */
  removing: (provider: CareTeamProvider) => (() => void) | undefined;
  /** Between the title and the cards. */
  children?: ReactNode;
}

/** The doctors or the places of a care team. */
export function TeamProviders(props: TeamProvidersProps) {
  const { title, link, providers, none, isPhysician, inPairs = false, removing, children } = props;
  const { width, height } = useWindowDimensions();
  const isInPairs = inPairs && width > height && providers.length > 1;
  if (!providers.length && !none && !link) return null;
  return (
    <>
      <SectionHeading title={title} link={link} />
      {children}
      <View style={styles.cards}>
        {providers.map((provider, turn) => (
          <View
            key={`${provider.relatedPartyId} ${keyOf(provider)}`}
            style={isInPairs ? styles.half : styles.whole}
          >
            <TeamProvider
              provider={provider}
              isPhysician={isPhysician}
              hasSuccessor={isPhysician && turn < providers.length - 1}
              onRemove={removing(provider)}
            />
          </View>
        ))}
        {providers.length || !none ? null : (
          <Card style={styles.whole}>
            <AppText variant="note">{none}</AppText>
          </Card>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  whole: { width: '100%' },
  half: { width: '49%' },
});
