/*
 * Renders a question's answers as radio buttons or check boxes and passes the new selection up.
 * The parent owns the selection, so a press shows once chosen comes back changed. Both kinds use a
 * list of ids, and radio buttons read and write just its first entry. After the radio buttons,
 * ResponsiveView also gets the chosen id and whether the member has renewed.
 */
import { addYears } from 'date-fns/addYears';
import { useSelector } from 'react-redux';
import { CheckBoxes } from '@/components/form/CheckBox';
import { RadioButtons } from '@/components/form/RadioButtons';
import { RecordingMark } from '@/components/text/RecordingMark';
import { readDate } from '@/format/readDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { SurveyQuestion } from '@/services/member/onboarding';
import { ResponsiveView } from './ResponsiveView';

/** Members who have had the plan for a year have renewed it. */
function hasRenewed(root: object) {
  // Without a contract or a readable start date the member counts as not renewed.
  const began = readDate(getCurrentSelectedContract(root)?.planEffectiveDate ?? '');
  // The anniversary itself counts. A plan that began on 1 March 2024 is renewed from the start of
  // 1 March 2025.
  return began !== undefined && addYears(began, 1) <= new Date();
}

interface AnswersProps {
  question: SurveyQuestion;
  chosen: readonly string[];
  /**
   * Receives the whole new selection, not just the id that was pressed.
   */
  onChoose: (ids: readonly string[]) => void;
  /** The answers are read-only. */
  isResting: boolean;
  /** The member must choose an answer before continuing. */
  isMissing: boolean;
}

/** Options for one or several answers. Recordings don't include them. */
export function Answers({ question, chosen, onChoose, isResting, isMissing }: AnswersProps) {
  const { type, answers = [] } = question;
  const { surveyChooseOne, surveyChooseAny } = useTexts('unBoxYourPlan');
  const renewMemberFlag = useSelector(hasRenewed);
  const isEnglish = useLanguage() === 'en';
  // An answer without a description in the member's language is left out, since it would be an
  // option without a label. Languages other than English use the Spanish description.
  const options = answers.flatMap(({ answerId, answerDescriptionEN, answerDescriptionES }) => {
    const label = isEnglish ? answerDescriptionEN : answerDescriptionES;
    return label ? [{ value: answerId, label }] : [];
  });
  // Both controls go through this check, so a resting question can't change its selection even if
  // a control still reports a press.
  const choose = (ids: readonly string[]) => {
    if (!isResting) onChoose(ids);
  };
  return (
    <RecordingMark as="leftOut">
      {type === 'radio' ? (
        <>
          <RadioButtons
            options={options}
            selected={chosen[0]}
            locked={isResting}
            onSelect={id => choose([id])}
            error={isMissing ? surveyChooseOne : undefined}
          />
          <ResponsiveView answerId={chosen[0]} renewMemberFlag={renewMemberFlag} />
        </>
      ) : (
        <CheckBoxes
          options={options}
          checked={chosen}
          onChange={choose}
          most={isResting ? 0 : undefined}
          error={isMissing ? surveyChooseAny : undefined}
        />
      )}
    </RecordingMark>
  );
}
