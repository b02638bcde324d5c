import { AppHeader } from '@/components/AppHeader';
import { PageState } from '@/components/PageState';
import { Screen } from '@/components/Screen';
import type { Answered } from '@/framework/module/useAnswer';
import type { AppealDetails } from '@/services/member/appeals';
import type { AuthorizationDetails } from '@/services/member/authorizations';
import { useTexts } from '@/session/texts';
import { DecidedBody } from './DecidedBody';
import type { Fact } from './Facts';

export interface Decided {
  type: 'appeals' | 'authorizations';
  reading: Answered<{ data?: AppealDetails | AuthorizationDetails }>;
  /** Its numbers and days. */
  breakdown: readonly Fact[];
}

interface DetailsProps extends Decided {
  inTabs?: boolean;
}

/** One appeal or authorization. */
export function Details({ type, reading, inTabs, breakdown }: DetailsProps) {
  const texts = useTexts(type);
  const { noData } = useTexts('general');
  const { state, answer, retry } = reading;
  const details = answer?.data;
  const isEmpty = state === 'shown' && !details;
  return (
    <>
      <AppHeader text={texts.details} hideMenu />
      <Screen>
        <PageState state={isEmpty ? 'empty' : state} message={noData} onRetry={retry}>
          {details ? (
            <DecidedBody type={type} details={details} breakdown={breakdown} inTabs={inTabs} />
          ) : null}
        </PageState>
      </Screen>
    </>
  );
}
