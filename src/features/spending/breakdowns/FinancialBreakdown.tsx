/*
 * Shows what was spent, by kind of service and over time, for one person, network and type of
 * cost. The choices and the person form one question, which is put to two calls: one fills the
 * card and the list of services, the other the course over the year. Changing a choice or the
 * person therefore changes both answers. The editors' content below depends on the person and
 * network, but not on the type of cost.
 */
import { SectionHeading } from '@/components/cards/SectionHeading';
import { UserList } from '@/components/form/UserList';
import { AppHeader } from '@/components/page/AppHeader';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { HtmlViewer } from '@/components/text/HtmlViewer';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { accumulatorCalls } from '../calls';
import { accumulators } from '../state';
import { useSpendingTitle, useWhose } from '../useWhose';
import { CostChoice } from './breakdown/CostChoice';
import { ServicesLevel } from './breakdown/ServicesLevel';
import { SpendCard } from './breakdown/SpendCard';
import { SpendingCourse } from './breakdown/SpendingCourse';
import { useChoices } from './breakdown/useChoices';
import { useFollowLink } from './useFollowLink';
import { usePlanContent, viewOf } from './usePlanContent';

/** The member's spending over the year, and what it was for. */
export default function FinancialBreakdown() {
  const texts = useTexts('deductibles');
  const whose = useWhose();
  const title = useSpendingTitle(whose);
  const choices = useChoices();
  const follow = useFollowLink();
  const { benefitType, networkType, tell } = choices;
  // Stays falsy until a person is known, so no question is built from a missing person.
  const question = whose.person && { ...viewOf(whose), networkType, benefitType };
  const { state, answer, retry } = useAnswer(
    accumulators,
    accumulatorCalls.accumulatorPlanBreakdown,
    question,
  );
  // Its state is kept apart from the breakdown's, so one part can fail and be retried while the
  // other stays on the page.
  const course = useAnswer(accumulators, accumulatorCalls.accumulatorGraphData, question);
  // Just the first piece of content is used, and nothing is shown if there is none.
  const [below] = usePlanContent('planBreakdownContent', whose, networkType);
  // An empty list hides the heading along with the services.
  const services = answer?.services ?? [];

  return (
    <>
      <AppHeader title="mySpending" />
      <Screen>
        <UserList
          people={whose.people}
          selected={whose.position}
          onSelect={(_person, position) => {
            // Choosing a person isn't part of useChoices, so the event has to be sent separately
            // here, whereas CostChoice hands its event over together with the choice.
            whose.choose(position);
            tell('PEOPLE_PICKER');
          }}
        />
        <CostChoice choices={choices} />
        <PageState state={whose.state} onRetry={whose.retry}>
          <AppText variant="heading">{title}</AppText>
          <PageState state={state} onRetry={retry} shape={<PageShape cards={2} />}>
            <SpendCard summary={answer?.claimsSummary} />
            {services.length ? (
              <>
                <SectionHeading title={texts.byService} />
                <ServicesLevel services={services} />
              </>
            ) : null}
          </PageState>
          <SectionHeading title={texts.overTheYear} />
          {/* Waits for the content above, which would otherwise push it down. */}
          <SpendingCourse reading={state === 'loading' ? { ...course, state } : course} choices={choices} />
          {below ? <HtmlViewer value={below.body} onLink={follow} /> : null}
        </PageState>
      </Screen>
    </>
  );
}
