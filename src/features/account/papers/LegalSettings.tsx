import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useAskAgain } from '@/components/page/useAskAgain';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { AddPaper } from './AddPaper';
import { PaperRow } from './PaperRow';
import { MOST_PAPERS } from './paper';
import { useSavePaper } from './useSavePaper';

/** The document that was just added, and whether the plan's list has had it. */
const NOTHING = { name: '', wasListed: false };

/** The documents that say who may act for the member, with a button to add one. */
export default function LegalSettings() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getAllLegalDocumentsInfo, {});
  const { showsLater } = useTexts('general');
  const dispatch = useDispatch();
  const mayChange = !useSelector(mayOnlyLook);
  const { save, failed, forget } = useSavePaper();
  const [isAdding, setAdding] = useState(false);
  const [added, setAdded] = useState(NOTHING);
  const papers = answer?.data ?? [];
  const shown = listState(state, answer?.data);
  const isListed = added.name !== '' && papers.some(({ documentName }) => documentName === added.name);
  if (isListed && !added.wasListed) setAdded({ ...added, wasListed: true });
  // The plan's list may have it later. If it was there before, it has been deleted.
  const isLate = added.name !== '' && !isListed && !added.wasListed;
  const readAgain = () => dispatch(myAccount.actions.getAllLegalDocumentsRequest({}));
  useAskAgain(isLate && answer ? 'failed' : 'shown', readAgain, { always: true });
  const hasRoom = papers.length <= MOST_PAPERS;
  const isFirst = shown === 'empty' && !isLate;

  if (mayChange && (isFirst || isAdding))
    return (
      <AddPaper
        isFirst={isFirst}
        onClose={(name = '') => {
          setAdding(false);
          setAdded({ name, wasListed: false });
          // Reloads the list visibly, because members who don't see their new document would send it again. Without a
          // name, it may still have arrived, so the list is reloaded too.
          if (name) retry();
          else readAgain();
        }}
      />
    );
  return (
    <>
      <AppHeader text={texts.legalSettingsMenuLabel} />
      <Screen>
        {failed ? (
          <MessageBanner level="error" onClose={forget}>
            {texts.paperNotSaved}
          </MessageBanner>
        ) : null}
        {isLate || isListed ? (
          <MessageBanner level="success" title={`${texts.paperKept} ${added.name}`}>
            {isLate && answer ? showsLater : null}
          </MessageBanner>
        ) : null}
        <PageState state={shown} onRetry={retry} title={texts.noPapersTitle} message={texts.noPapers}>
          <AppText variant="title">{texts.legalTitle}</AppText>
          {papers.map(paper => (
            <PaperRow key={paper.docId} paper={paper} mayDelete={mayChange} onSave={() => save(paper)} />
          ))}
          {mayChange && hasRoom ? (
            <AppButton
              kind="outlined"
              title={texts.uploadDoc}
              onPress={() => {
                setAdded(NOTHING);
                setAdding(true);
              }}
            />
          ) : null}
          {hasRoom ? null : <AppText variant="note">{texts.noRoom}</AppText>}
        </PageState>
      </Screen>
    </>
  );
}
