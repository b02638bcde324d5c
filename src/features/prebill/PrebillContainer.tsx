import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { CallAgent } from './CallAgent';
import { PlanPrices } from './PlanPrices';
import { getIsRenewed, Prebill } from './state';
import { useOffer } from './useOffer';
import { useSteps } from './useSteps';

interface PrebillProps {
  /** Whether the member has kept the plan already, as the link that led here knew it. */
  renewal?: boolean;
}

/** What the plan costs next year beside this year, and what to do until when. */
export default function PrebillContainer({ renewal }: PrebillProps) {
  const texts = useTexts('prebill');
  const language = useLanguage();
  const isRenewed = useSelector(getIsRenewed) || renewal === true;
  // Whoever left the next page meanwhile comes back here.
  const isRenewing = useSelector((root: object) => Prebill.read(root).renewalFetching);
  const steps = useSteps();
  const { state, plans, content, retry } = useOffer(steps.tellOpened);
  const until = formatDate(content.renewBy, 'long', { language });
  return (
    <>
      <AppHeader text={texts.offerHeader} />
      <Screen
        bottom={
          state === 'shown' && !isRenewed ? (
            <AppButton title={texts.renew} busy={isRenewing} onPress={steps.renew} />
          ) : null
        }
      >
        <PageState state={state} message={texts.noOffer} onRetry={retry}>
          <AppText variant="title">{isRenewed ? texts.renewedTitle : texts.offerTitle}</AppText>
          {isRenewed ? <AppText>{texts.nothingToDo}</AppText> : null}
          {until && !isRenewed ? <AppText>{fill(texts.renewBy, { date: until })}</AppText> : null}
          <PlanPrices plans={plans} />
          {plans.length === 2 ? (
            <AppButton kind="outlined" title={texts.comparePlans} onPress={steps.compare} />
          ) : null}
          <CallAgent phone={content.agentPhone} />
        </PageState>
      </Screen>
    </>
  );
}
