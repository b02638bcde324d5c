/*
 * The page around one appeal or authorization, which gets its answer from the caller. It turns the
 * reading into a loading, failed or filled state, with a retry, and leaves the content to the
 * body. The buttons at the bottom wait for the details, as they depend on the patient and the
 * outcome.
 */
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import type { Fact } from '@/components/text/Facts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import type { Answered } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import type { CountedEvent } from '@/services/analytics';
import type { AppealDetails } from '@/services/member/appeals';
import type { AuthorizationDetails } from '@/services/member/authorizations';
import type { layouts } from '../screens';
import { AskButton } from './AskButton';
import { DecidedBody } from './DecidedBody';
import { isOpenToAppeal, outcomeOf } from './rules';

export interface Decided {
  type: 'appeals' | 'authorizations';
  reading: Answered<{ data?: AppealDetails | AuthorizationDetails }>;
  /** Its numbers and dates. */
  breakdown: readonly Fact[];
  /** The claim to which an appeal belongs. */
  claimNumber?: string;
}

/**
 * These options pass through to the body unchanged, along with the breakdown. The claim number is
 * taken out first, since only the question button uses it.
 */
interface DetailsProps extends Decided {
  inTabs?: boolean;
  /** Counted when the member opens or closes a service. */
  serviceEvent?: CountedEvent;
}

/** One appeal or authorization. */
export function Details({ type, reading, claimNumber, ...shown }: DetailsProps) {
  const texts = useTexts(type);
  const { state, answer, retry } = reading;
  // Undefined as long as there is no answer, or if the answer has no data.
  const details = answer?.data;
  const patient = [details?.user?.firstName, details?.user?.lastName];
  const { fileAnAppeal } = useTexts('appeals');
  const { navigate } = useModule<Pick<typeof layouts.frog, 'submitAppeal'>>();
  const isLooking = useSelector(mayOnlyLook);
  /** Only for authorizations: after a refused appeal, there are other options. */
  const mayAppeal =
    type === 'authorizations' &&
    !isLooking &&
    isOpenToAppeal({ status: outcomeOf(details ?? {}), appealDeadline: details?.appealDeadline });
  // Without details the status is empty, which isn't a refusal, so no appeal is offered. A closed
  // authorization whose services were all denied counts as denied and can be appealed until its
  // deadline.
  return (
    <>
      <AppHeader text={texts.details} hideMenu />
      <Screen
        bottom={
          details ? (
            <>
              {mayAppeal ? <AppButton title={fileAnAppeal} onPress={() => navigate('submitAppeal')} /> : null}
              <AskButton claimNumber={claimNumber} patient={patient} />
            </>
          ) : null
        }
      >
        <PageState state={partState(state, details)} onRetry={retry}>
          {details ? <DecidedBody type={type} details={details} {...shown} /> : null}
        </PageState>
      </Screen>
    </>
  );
}
