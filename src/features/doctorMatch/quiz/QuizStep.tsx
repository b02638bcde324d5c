/*
 * Lays out one question of the quiz: progress, title, the question's own controls as children, and
 * a next button. From the second question on, it also lists the answers to the earlier ones, which
 * useWishes reads from the pdm slice. Saving the current answer and navigating are left to the
 * caller's onNext.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { StepPage } from '@/components/form/StepPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { WishList } from '../WishList';
import { useWishes } from './useWishes';

const COUNT = 5;

interface QuizStepProps extends PropsWithChildren {
  step: number;
  /** A short name next to the progress bar. */
  name: string;
  title: string;
  note?: string;
  /** The name of the next question. */
  then: string;
  onNext: () => void;
}

/** The page for one question, with the member's earlier answer. */
export function QuizStep({ step, name, title, note, then, onNext, children }: QuizStepProps) {
  const { doctorMatch: header } = useTexts('appNavigation');
  const texts = useTexts('doctorMatch');
  const { screen } = useModule();
  // The texts have one position per question, so step 3 takes the first two: the kind of doctor
  // and the distance. Open wishes still hold their position here and are dropped only when
  // WishList is filled; dropping them before the slice would let later answers slip in.
  const wishes = useWishes().texts.slice(0, step - 1);
  useEffect(() => sendScreenView(screen), [screen]);
  return (
    <StepPage
      header={header}
      step={step}
      count={COUNT}
      progress={
        <>
          <AppText variant="smallBold">{fill(texts.question, { step, count: COUNT })}</AppText>
          {` · ${name}`}
        </>
      }
      title={title}
      note={note}
      bottom={
        <>
          <AppText variant="note">{then}</AppText>
          <AppButton title={texts.next} onPress={onNext} />
        </>
      }
    >
      {children}
      {step > 1 ? (
        <>
          <AppText variant="heading">{texts.wishesSoFar}</AppText>
          <WishList wishes={wishes.flatMap(text => (text ? [{ text, isMet: true }] : []))} />
        </>
      ) : null}
    </StepPage>
  );
}
