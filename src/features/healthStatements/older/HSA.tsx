import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { Label } from '@/components/text/Label';
import { formatMoney } from '@/format/money';
import { dashboard } from '@/member/dashboard';
import { useLanguage } from '@/member/useLanguage';

/** What the member has put aside for their health. */
export default function HSA() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const { hsaData, hsaDataFetching, hsaDataError } = useSelector(dashboard.read);
  const ask = () => dispatch(dashboard.actions.hsaDataRequest({}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => void ask(), []);
  const account = hsaData?.data;
  const { currentBalance, contribution, distribution } = account ?? {};
  // A sum that lacks its name or its amount tells nothing.
  const sums = [currentBalance, contribution, distribution].filter(
    sum => sum?.text && sum.value !== undefined,
  );
  return (
    <>
      <AppHeader title="hsa" />
      <Screen>
        <PageState
          state={hsaDataFetching ? 'loading' : hsaDataError || !sums.length ? 'failed' : 'shown'}
          onRetry={ask}
        >
          <Card style={{ gap: 10 }}>
            {sums.map(sum => (
              <Label
                key={sum?._id}
                title={sum?.text[language] ?? ''}
                value={formatMoney(sum?.value)}
                inLine
                variant="bodyBold"
              />
            ))}
          </Card>
        </PageState>
      </Screen>
    </>
  );
}
