import Download from 'lucide-react-native/icons/download';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PlanPhaseNotice } from '@/components/feedback/PlanPhaseNotice';
import { useDownload } from '@/components/files/useDownload';
import { useDownloadFailure } from '@/components/files/useDownloadFailure';
import { walletPassRequest } from '@/components/outside/wallet/walletPassRequest';
import { PageState } from '@/components/page/PageState';
import { CardWaiting, lookOf, MemberCard, useCards, WalletButton } from '@/features/idCard/parts';
import { getCards, getHasDrawnBack, getOwnPosition } from '@/features/idCard/selectors';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import { useOutcome } from '@/slices/useOutcome';
import { useChatText } from '../../conversation/chatTexts';
import { chatBot } from '../../state';
import type { TemplateProps } from '../Template';
import { CardPicture } from './CardPicture';

const PIECES = [['idCards', 'virtualCard']] as const;

function DrawnIdCard({ card }: { card?: IdCardRecord }) {
  const text = useChatText();
  const { emptyTitle } = useTexts('idCard');
  const { state, load } = useCards(PIECES, { withCard: true });
  const [isTurned, setTurned] = useState(false);
  const hasBack = useSelector((root: object) => getHasDrawnBack(root, card));
  const turn = () => setTurned(!isTurned);
  if (!card) return <PageState state={state} shape={<CardWaiting />} title={emptyTitle} onRetry={load} />;
  return (
    <>
      <PlanPhaseNotice />
      <MemberCard card={card} look={lookOf(card)} isTurned={isTurned} onTurn={turn} />
      {hasBack ? (
        <AppButton kind="smallLink" title={text(isTurned ? 'flipToFront' : 'flipToBack')} onPress={turn} />
      ) : null}
    </>
  );
}

/** Saves the cards of everybody on the plan as one document. */
function useCardDocument() {
  const download = useDownload();
  const tellFailure = useDownloadFailure();
  return useOutcome(chatBot.actions.chatbotIdCardRequest, {
    succeeded: answer => {
      const base64 = answer?.data?.pdfBytes;
      if (!base64) return tellFailure();
      return download({ base64, title: 'IdCard', extension: 'pdf' });
    },
    failed: () => tellFailure(),
  });
}

/** The member's card, with buttons for saving it and adding it to the phone's wallet. */
export default function FlipIdCard({ message }: TemplateProps<'quick_replies_idcard'>) {
  const text = useChatText();
  const card = useSelector((root: object) => getCards(root)[getOwnPosition(root)]);
  const save = useCardDocument();
  const { idCardFront, idCardBack, wcag } = message;
  return (
    <View style={styles.card}>
      {idCardFront ? (
        <CardPicture front={idCardFront} back={idCardBack} wcag={wcag} />
      ) : (
        <DrawnIdCard card={card} />
      )}
      {card ? (
        <WalletButton
          card={card}
          passRequest={(_root, own) => walletPassRequest(own, { id: String(Math.random()) })}
        />
      ) : null}
      <AppButton kind="outlined" icon={Download} title={text('saveIdCard')} onPress={() => save({})} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 10 } });
