/*
 * Shows the survey's question with two buttons and sends the answer that is pressed. Question and
 * labels come from the message's metaInfo. A press marks the choice first and then posts it
 * without waiting for the result.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { ChatText } from '../../ChatText';
import { onPressFCRSurvey } from '../../conversation/openSurvey';
import { createCustomData, getFCRChoices, getFCRDisplay } from '../../conversation/survey';
import { type Choice, InvokeDialogButtons } from '../forms/InvokeDialogButtons';
import type { TemplateProps } from '../Template';

/** Asks whether the member's question has been answered. They can change their choice. */
export default function SupportSurvey({ message: { metaInfo } }: TemplateProps<'supportSurvey'>) {
  const store = useStore<object>();
  const [selected, select] = useState<Choice>();
  const [yes, no] = getFCRChoices(metaInfo) ?? [];
  const answer = (choice: Choice) => () => {
    // The position follows the order of the choices: 0 is the first, yes, and 1 the second, no. It
    // picks the words to send and also goes into the custom data.
    const position = choice === 'submit' ? 0 : 1;
    select(choice);
    const said = (position ? no : yes)?.display ?? '';
    void onPressFCRSurvey(store, createCustomData(position, metaInfo ?? {}), said);
  };
  return (
    <Card style={{ gap: 15 }}>
      <ChatText>{getFCRDisplay(metaInfo)}</ChatText>
      <InvokeDialogButtons
        submitTitle={yes?.display ?? ''}
        cancelTitle={no?.display ?? ''}
        onPressSubmit={answer('submit')}
        onPressCancel={answer('cancel')}
        selected={selected}
      />
    </Card>
  );
}
