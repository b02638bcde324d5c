/*
 * Draws the questions about the person and the place, logs how they are answered and leaves the
 * next move to onContinue. What the page itself needs, such as its title and step, is passed on to
 * EstimatePage untouched.
 */
import type { ComponentProps } from 'react';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { WhoNeedsCare } from '@/care/WhoNeedsCare';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { EstimatePage } from '../EstimatePage';
import { useCountAway } from './useCountAway';

/**
 * Taken from the two components that receive these props, so that a change of their types reaches
 * the callers of this one too.
 */
interface WhoAndWhereProps
  extends Pick<
      ComponentProps<typeof EstimatePage>,
      'step' | 'title' | 'subtitle' | 'note' | 'onBack' | 'children'
    >,
    Pick<ComponentProps<typeof PlaceLine>, 'tellsAway' | 'onChange'> {
  /**
   * The result isn't used, so a function that returns a promise fits as well.
   */
  onContinue: () => unknown;
}

/** The first step to any price: who needs care, and where. */
export function WhoAndWhere({ onContinue, tellsAway, onChange, children, ...page }: WhoAndWhereProps) {
  const texts = useTexts('providerSearch');
  const tell = useFindCareEvent();
  useFindCareStart();
  // Depends on the place in the store alone, so members are counted whether or not tellsAway is
  // set.
  useCountAway();
  return (
    <EstimatePage bottom={<AppButton title={texts.btnContinue} onPress={onContinue} />} {...page}>
      <WhoNeedsCare onChoose={() => tell('TRIAGE_COST_ONE', 'PLAN_MEMBER_DDL')} />
      <AppText variant="bodyBold">{texts.estimateNear}</AppText>
      <PlaceLine
        isNeeded
        tellsAway={tellsAway}
        onChange={onChange}
        onNamed={() => tell('TRIAGE_COST_ONE', 'LOCATION_ENTRY')}
      />
      {children}
    </EstimatePage>
  );
}
