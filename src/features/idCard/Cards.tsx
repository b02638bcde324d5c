import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PlanPhaseNotice } from '@/components/feedback/PlanPhaseNotice';
import { UserList } from '@/components/form/UserList';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { isTablet, touchSize } from '@/themes/metrics';
import type { Generation } from './generation';
import { labelsOf } from './labelsOf';
import { lookOf, MemberCard } from './MemberCard';
import { getCards, getHasDrawnBack, getOwnPosition } from './selectors';
import { CardPapers } from './uses/CardPapers';
import { WalletButton } from './uses/WalletButton';

/** From this width on, which all phones have in landscape, the buttons are next to the card. */
const wide = 560;

interface CardsProps {
  generation: Generation;
  hasDocument: boolean;
  /** Shows the card without anything next to it, on phones. */
  isAlone: boolean;
}

/** The card of one person on the plan, with its buttons. */
export function Cards({ generation, hasDocument, isAlone }: CardsProps) {
  const texts = useTexts('idCard');
  const { width } = useWindowDimensions();
  const cards = useSelector(getCards);
  const own = useSelector(getOwnPosition);
  const [position, setPosition] = useKeptState('person', own);
  const [isTurned, setTurned] = useKeptState('turned', false);
  const card = cards[position];
  const hasDrawnBack = useSelector((root: object) => getHasDrawnBack(root, card));
  if (!card) return null;

  const isWide = width >= wide;
  /** A phone in landscape has no room below the card. */
  const isBelow = isWide && isTablet;
  const look = generation.isDrawn ? 'drawn' : lookOf(card);
  const hasBack = look === 'picture' ? Boolean(card.back) : hasDrawnBack;
  const labels = labelsOf(cards, texts.planKinds);
  const turn = () => setTurned(!isTurned);
  const choose = (next: number) => {
    setPosition(next);
    setTurned(false);
  };
  const turning = hasBack ? (
    <AppButton
      kind="smallLink"
      title={isTurned ? texts.showFront : texts.showBack}
      onPress={turn}
      style={isBelow ? styles.below : styles.turn}
    />
  ) : null;
  const controls = (
    // Reserves space for the button that shows a drawn back, because it only appears once the costs have loaded.
    <View style={[styles.controls, look !== 'picture' && styles.room]}>
      {cards.length > 1 ? (
        <View style={[styles.people, isWide && styles.ownLine]} role="group" aria-label={texts.whose}>
          <UserList
            people={labels.map(value => ({ value }))}
            selected={position}
            onSelect={(_card, next) => choose(next)}
          />
        </View>
      ) : null}
      {isBelow ? null : turning}
    </View>
  );
  return (
    <View style={[styles.page, isWide && styles.beside]}>
      <View style={isWide ? styles.wideCard : styles.part}>
        <PlanPhaseNotice />
        {isWide && !isAlone ? null : controls}
        <MemberCard key={position} card={card} look={look} isTurned={isTurned} onTurn={turn} isLast={isWide}>
          {isBelow ? turning : null}
        </MemberCard>
      </View>
      {isAlone && !isTablet ? null : (
        <View style={isWide ? styles.wideUses : styles.part}>
          {isWide ? controls : null}
          <WalletButton card={card} passRequest={generation.passRequest} />
          <CardPapers card={card} generation={generation} hasDocument={hasDocument} />
        </View>
      )}
    </View>
  );
}

const part = { gap: 15 } as const;

const styles = StyleSheet.create({
  page: { gap: 20 },
  beside: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-start' },
  part,
  wideCard: { ...part, flex: 5, maxWidth: 460 },
  wideUses: { ...part, flex: 4, maxWidth: 420 },
  controls: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15 },
  room: { minHeight: touchSize },
  people: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
  /** Only the names fit next to the card. */
  ownLine: { flexBasis: '100%' },
  turn: { marginLeft: 'auto' },
  below: { alignSelf: 'center' },
});
