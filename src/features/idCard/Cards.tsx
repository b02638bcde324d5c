import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import type { Generation } from './generation';
import { lookOf, MemberCard } from './MemberCard';
import { getCards, getHasDrawnBack, getMayOrderCard, getOwnPosition, nameOf } from './selectors';
import { DocumentRow } from './uses/DocumentRow';
import { MailRow } from './uses/MailRow';
import { WalletButton } from './uses/WalletButton';

/** From this width on, and on every lying phone, the card has its uses beside it. */
const wide = 600;

/** The card of one person on the plan, and what can be done with it. */
export function Cards({ generation }: { generation: Generation }) {
  const texts = useTexts('idCard');
  const { width, height } = useWindowDimensions();
  const cards = useSelector(getCards);
  const own = useSelector(getOwnPosition);
  const mayOrder = useSelector(getMayOrderCard);
  const [position, setPosition] = useState(own);
  const [isTurned, setTurned] = useState(false);
  const card = cards[position];
  const hasDrawnBack = useSelector((root: object) => getHasDrawnBack(root, card));
  if (!card) return null;

  const isUpright = height > width;
  const isWide = width >= wide || !isUpright;
  const look = generation.isDrawn ? 'drawn' : lookOf(card);
  const hasBack = { drawn: hasDrawnBack, picture: Boolean(card.back), document: false }[look];
  const turn = () => setTurned(!isTurned);
  const choose = (next: number) => {
    setPosition(next);
    setTurned(false);
  };
  const controls = (
    <View style={styles.controls}>
      {cards.length > 1 ? (
        <DropDownButton
          face="box"
          title={texts.whose}
          entries={cards.map((each, value) => ({ label: nameOf(each), value }))}
          selected={position}
          onSelect={(_card, next) => choose(next)}
          style={styles.person}
        />
      ) : null}
      {hasBack ? (
        <AppButton
          kind="smallLink"
          title={isTurned ? texts.showFront : texts.showBack}
          onPress={turn}
          style={styles.turn}
        />
      ) : null}
    </View>
  );
  return (
    <View style={[styles.page, isWide && styles.beside]}>
      <View style={isWide ? styles.wideCard : styles.part}>
        {isWide ? null : controls}
        <MemberCard key={position} card={card} look={look} isTurned={isTurned} onTurn={turn} />
      </View>
      <View style={isWide ? styles.wideUses : styles.part}>
        {isWide ? controls : null}
        <WalletButton card={card} passRequest={generation.passRequest} />
        <RowCard>
          <DocumentRow card={card} />
          {mayOrder && generation.offersMail?.(card, isUpright) !== false ? (
            <MailRow card={card} generation={generation} />
          ) : null}
        </RowCard>
      </View>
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
  person: { flexShrink: 1 },
  turn: { marginLeft: 'auto' },
});
