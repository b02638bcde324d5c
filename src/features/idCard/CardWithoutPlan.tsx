import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { PlanPhaseNotice } from '@/components/feedback/PlanPhaseNotice';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { lookOf, MemberCard } from './MemberCard';
import { getCards, getIdCardLayout, getOwnPosition } from './selectors';
import { idCard } from './state';
import { loadPieces } from './useCards';

/** What somebody at a counter needs although their plan doesn't open: their card, or at least its number. */
export function CardWithoutPlan() {
  const store = useStore<object>();
  const { memberName } = useTexts('idCard');
  const { memberId } = useTexts('interstitial');
  const known = useSelector((root: object) => getCards(root)[getOwnPosition(root)]);
  const isDrawn = useSelector(getIdCardLayout) === 'virtualcard';
  const { hccId } = useSelector(getCurrentSelectedContract) ?? {};
  // Another try to open the plan forgets what is known of it.
  const [card, setCard] = useState(known);
  if (known && known !== card) setCard(known);
  // Those who no longer help somebody have lost their card, too.
  const isRefused = useSelector((root: object) => idCard.read(root).error !== null);
  if (card && !known && isRefused) setCard(undefined);
  const [isTurned, setTurned] = useState(false);
  useEffect(() => {
    void loadPieces(store, ['idCards', 'virtualCard']);
  }, [store]);

  // Without its words nobody could read the card.
  if (card && memberName)
    return (
      <View style={styles.card}>
        <PlanPhaseNotice />
        <MemberCard
          card={card}
          look={isDrawn ? 'drawn' : lookOf(card)}
          isTurned={isTurned}
          onTurn={() => setTurned(!isTurned)}
        />
      </View>
    );
  return hccId ? (
    <AppText variant="bodyBold" centered selectable>
      {fill(memberId, { id: hccId })}
    </AppText>
  ) : null;
}

const styles = StyleSheet.create({ card: { width: '100%', maxWidth: 460, alignSelf: 'center', gap: 10 } });
