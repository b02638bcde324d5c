import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import { CardNumbers } from './face/CardNumbers';
import { DrawnCard } from './face/DrawnCard';
import { DocumentCard } from './pictures/DocumentCard';
import { PictureCard } from './pictures/PictureCard';

type Look = 'drawn' | 'picture' | 'document';

/** If the plan has no picture of the card, it is drawn from its data. */
export function lookOf({ frontImage, fileType }: IdCardRecord): Look {
  if (!frontImage) return 'drawn';
  return fileType === 'PDF' ? 'document' : 'picture';
}

interface MemberCardProps extends PropsWithChildren {
  card: IdCardRecord;
  look: Look;
  isTurned: boolean;
  onTurn: () => void;
  isLast?: boolean;
}

/** The card with further content below. A `PlanPhaseNotice` above it must say whether the card is valid. */
export function MemberCard(props: MemberCardProps) {
  const { card, look, isTurned, isLast, children } = props;
  return (
    <View style={styles.card}>
      {look === 'drawn' ? (
        <>
          <DrawnCard card={card} isTurned={isTurned} isLast={isLast} />
          {children}
        </>
      ) : (
        <PrintedCard {...props} />
      )}
    </View>
  );
}

/**
 * The numbers on a printed card can also be opened as text, because pictures don't follow the text size and can't be
 * read out.
 */
function PrintedCard({ card, look, isTurned, onTurn, children }: MemberCardProps) {
  const { largePrint } = useTexts('idCard');
  return (
    <>
      {look === 'document' ? (
        <DocumentCard card={card} isTurned={isTurned} />
      ) : (
        <PictureCard card={card} isTurned={isTurned} onTurn={onTurn} />
      )}
      {children}
      <RowCard>
        <CollapsiblePanel title={largePrint}>
          <CardNumbers card={card} />
        </CollapsiblePanel>
      </RowCard>
    </>
  );
}

const styles = StyleSheet.create({ card: { gap: 10 } });
