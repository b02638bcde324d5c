import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppInput } from '@/components/form/AppInput';
import { useTexts } from '@/member/texts';
import { DRAFTS } from '../conversations';
import { useMessageFiles } from '../files/useMessageFiles';
import { messages } from '../state';
import { FilesField } from './FilesField';

const { actionComposeMessageRequest, actionComposeSubjectRequest } = messages.actions;

/**
 * The subject, text and files of the letter being written. Every change is stored immediately, so that drafts are
 * complete.
 */
export function useLetterFields({ hasSubject }: { hasSubject: boolean }) {
  const dispatch = useDispatch();
  const texts = useTexts('messageCenter');
  const subject = useSelector((root: object) => messages.read(root).composeSubjectData) ?? '';
  const message = useSelector((root: object) => messages.read(root).composeMessageData) ?? '';
  const isDraft = useSelector((root: object) => messages.read(root).selectedIndexProp === DRAFTS);
  const files = useMessageFiles();
  const [isChecked, setChecked] = useState(false);

  const fields = (
    <>
      {hasSubject ? (
        <AppInput
          label={texts.subject}
          value={subject}
          error={isChecked && !subject.trim() ? texts.subjectMissing : undefined}
          onChangeText={text => dispatch(actionComposeSubjectRequest(text))}
        />
      ) : null}
      <AppInput
        label={texts.text}
        multiline
        value={message}
        error={isChecked && !message.trim() ? texts.textMissing : undefined}
        onChangeText={text => dispatch(actionComposeMessageRequest(text))}
      />
      <FilesField {...files} page={hasSubject || isDraft ? 'COMPOSE' : undefined} />
    </>
  );
  return {
    fields,
    message,
    files,
    /** Shows which fields are missing. */
    check() {
      setChecked(true);
      return Boolean(message.trim() && (subject.trim() || !hasSubject));
    },
  };
}
