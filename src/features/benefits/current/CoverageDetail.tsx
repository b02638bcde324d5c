import Search from 'lucide-react-native/icons/search';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { useFeedbackOnceShown } from '@/components/feedback/useFeedbackQuestion';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import type { CoveredPerson } from '@/features/spending/selectors';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { BenefitValues } from '../BenefitValues';
import { BenefitTitle, Breakdown } from '../Breakdown';
import { hasCosts } from '../prices';
import { type Benefit, checkIt } from '../records';
import { PharmacyVideos } from './coverage/PharmacyVideos';
import { YearSoFar } from './YearSoFar';

interface CoverageDetailProps {
  benefit: Benefit;
  /** The person whose costs are shown. Omitted for the member. */
  person?: CoveredPerson;
}

/** One benefit, with its cost for each place of care. */
export default function CoverageDetail({ benefit, person }: CoverageDetailProps) {
  const hasEnded = useSelector(hasPlanEnded);
  const { nothingListed, nothingListedMessage, findWhoDoesIt } = useTexts('benefits');
  const saysSomething = checkIt(benefit);
  useFeedbackOnceShown('coverageDetail', saysSomething);
  return (
    <>
      <AppHeader title="benefits" hideMenu />
      <Screen wide={benefit.childBenefit.some(checkIt)}>
        <BenefitTitle benefit={benefit} variant="title" />
        <PharmacyVideos label={benefit.label} />
        <PageState
          state={saysSomething ? 'shown' : 'empty'}
          title={nothingListed}
          message={nothingListedMessage}
        >
          {hasCosts(benefit) ? <YearSoFar benefit={benefit} person={person} /> : null}
          {benefit.value.length || benefit.webMessage.length ? (
            <Card>
              <BenefitValues benefit={benefit} />
            </Card>
          ) : null}
          <Columns>
            {benefit.childBenefit.filter(checkIt).map(child => (
              <Card key={child.key} style={{ flexGrow: 1 }}>
                <Breakdown benefit={child} />
              </Card>
            ))}
          </Columns>
          {hasEnded ? null : (
            <AppButton
              kind="link"
              icon={Search}
              title={findWhoDoesIt}
              onPress={() => NavigationService.navigate('findCare')}
            />
          )}
        </PageState>
      </Screen>
    </>
  );
}
