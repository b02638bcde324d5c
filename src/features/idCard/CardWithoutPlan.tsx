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

/** The ID card, or at least the member ID, for members at a counter whose plan doesn't open. */
export function CardWithoutPlan() {
  const store = useStore<object>();
  const { memberName } = useTexts('idCard');
  const { memberId } = useTexts('interstitial');
  const known = useSelector((root: object) => getCards(root)[getOwnPosition(root)]);
  const isDrawn = useSelector(getIdCardLayout) === 'virtualcard';
  const { hccId } = useSelector(getCurrentSelectedContract) ?? {};
  // Keeps the card, because trying to open the plan again clears the store.
  const [card, setCard] = useState(known);
  if (known && known !== card) setCard(known);
  // If the request is refused, the signed-in person may no longer help this member, so the card is removed.
  const isRefused = useSelector((root: object) => idCard.read(root).error !== null);
  if (card && !known && isRefused) setCard(undefined);
  const [isTurned, setTurned] = useState(false);
  useEffect(() => {
    void loadPieces(store, ['idCards', 'virtualCard']);
  }, [store]);

  // Without its texts, the card would be useless.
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
