import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PressableLink } from '@/components/buttons/PressableLink';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { ChoiceMark } from '@/components/form/ChoiceMark';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { RecycledCell } from '@/components/lists/RecycledCell';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { plain } from '@/format/plain';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import type { ClaimChoice } from '@/services/member/compose';
import { colors } from '@/themes/colors';
import { composeCalls } from '../calls/composeCalls';
import type { DraftInEdit } from '../drafts/drafts';
import { messages } from '../state';
import { useUnfinished } from './useUnfinished';

/** Shorter lists need no search. */
const MANY = 10;

/** Chooses the claim that a message is about. */
export default function ClaimsDisplay({ draft }: { draft?: DraftInEdit }) {
  const texts = useTexts('messageCenter');
  const dispatch = useDispatch();
  const language = useLanguage();
  const { pop } = useModule();
  useUnfinished(draft);
  const { selectedPlan, selectedClaimNumber } = useSelector(messages.read);
  const reading = useAnswer(messages, composeCalls.getClaims, { plantype: selectedPlan });
  // Refusals arrive as successful answers too. The only difference is that they have no list.
  const state = listState(reading.state, reading.answer?.data);
  const [wanted, search] = useState('');
  const [isTold, setTold] = useState(false);

  const claims = state === 'shown' ? (reading.answer?.data ?? []) : [];
  const isWanted = ({ claimId, facility = '' }: ClaimChoice) =>
    plain(`${claimId} ${facility}`).includes(plain(wanted));
  const noClaim: ClaimChoice = { claimId: '', facility: texts.noClaim };
  const choose = (claimId: string) => {
    dispatch(messages.actions.actionSelectedClaimNumber(claimId));
    pop();
  };
  return (
    <>
      <AppHeader text={texts.claimNumber} hideMenu />
      <Screen scrolls={false}>
        {state === 'failed' && !isTold ? (
          <MessageBanner level="error" onClose={() => setTold(true)}>
            {texts.messageError}
          </MessageBanner>
        ) : null}
        {claims.length > MANY ? (
          <View style={styles.search}>
            <SearchBarComponent
              value={wanted}
              onChangeText={search}
              onSearch={search}
              placeholder={texts.searchClaims}
            />
          </View>
        ) : null}
        <PageState state={state === 'empty' ? 'shown' : state} onRetry={reading.retry}>
          <FlashList
            CellRendererComponent={RecycledCell}
            data={[noClaim, ...claims.filter(isWanted)]}
            keyExtractor={({ claimId }) => claimId}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item: { claimId, facility, service } }) => (
              <PressableLink
                role="radio"
                aria-checked={claimId === (selectedClaimNumber ?? '')}
                onPress={() => choose(claimId)}
                style={styles.claim}
              >
                <ChoiceMark shape="round" isChosen={claimId === (selectedClaimNumber ?? '')} />
                <View style={styles.texts}>
                  <AppText>{facility || claimId}</AppText>
                  {claimId ? (
                    <AppText variant="note">
                      {[formatDate(service, 'medium', { language }), claimId].filter(Boolean).join(' · ')}
                    </AppText>
                  ) : null}
                </View>
              </PressableLink>
            )}
          />
        </PageState>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  search: { paddingVertical: 15 },
  claim: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.listSeparatorPrimary,
  },
  texts: { flex: 1 },
});
