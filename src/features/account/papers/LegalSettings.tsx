import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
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

/** The documents that say who may act for the member, with a button to add one. */
export default function LegalSettings() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getAllLegalDocumentsInfo, {});
  const dispatch = useDispatch();
  const mayChange = !useSelector(mayOnlyLook);
  const { save, failed, forget } = useSavePaper();
  const [isAdding, setAdding] = useState(false);
  const [added, setAdded] = useState('');
  const papers = answer?.data ?? [];
  const shown = listState(state, answer?.data);
  // The document may have been deleted since. While the list is reloading, the plan's confirmation counts.
  const isAddedKept =
    added && (shown !== 'shown' || papers.some(({ documentName }) => documentName === added));
  const hasRoom = papers.length <= MOST_PAPERS;

  if (mayChange && (shown === 'empty' || isAdding))
    return (
      <AddPaper
        isFirst={shown === 'empty'}
        onClose={(name = '') => {
          setAdding(false);
          setAdded(name);
          // Reloads the list visibly, because members who don't see their new document would send it again. Without a
          // name, it may still have arrived, so the list is reloaded too.
          if (name) retry();
          else dispatch(myAccount.actions.getAllLegalDocumentsRequest({}));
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
        {isAddedKept ? <MessageBanner level="success">{`${texts.paperKept} ${added}`}</MessageBanner> : null}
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
                setAdded('');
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
