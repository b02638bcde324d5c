/*
 * Lets a person pick one education level and hands the request to Editor for sending. The level
 * marked as selected is the starting point, and a choice counts as changed only if it differs from
 * that one. The analytics events are logged while the request is made, before the plan has
 * answered.
 */
import { useState } from 'react';
import { RadioButtons } from '@/components/form/RadioButtons';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import type { EducationLevel } from '@/services/member/aboutMember';
import { Editor } from './Editor';
import { useAnswerEvents } from './useAnswerEvents';

interface EducationProps {
  levels: readonly EducationLevel[];
  onClose: (isSaved: boolean) => void;
}

export function Education({ levels, onClose }: EducationProps) {
  const texts = useTexts('myAccount');
  const { tell, count } = useAnswerEvents();
  // Undefined if no level is selected yet. The radio buttons then start empty, and saving asks for
  // an answer.
  const before = levels.find(({ selected }) => selected)?.value;
  const [chosen, setChosen] = useState(before);
  const [isChecked, setChecked] = useState(false);
  const request = () => {
    setChecked(true);
    if (!chosen) return undefined;
    tell('EDIT_HIGHEST_EDUCATION_LEVEL_', levels.find(({ value }) => value === chosen)?.label);
    count('education');
    tell('EDIT_HIGHEST_EDUCATION_LEVEL_SAVE');
    return { request: [{ type: 'Education Level', selectedCode: chosen }] };
  };
  return (
    <Editor
      creator={myAccount.actions.actionUpdateReldRequest}
      isChanged={chosen !== before}
      request={request}
      onClose={onClose}
    >
      <RadioButtons
        options={levels}
        selected={chosen}
        onSelect={setChosen}
        error={isChecked && !chosen ? texts.answerMissing : undefined}
      />
    </Editor>
  );
}
