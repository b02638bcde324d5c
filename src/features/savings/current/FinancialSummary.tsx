import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { accountsIn, pagesIn } from '../records';
import type { layouts } from '../screens';
import { getFinancialProductVendor } from '../selectors';
import { hsa, savingsCalls } from '../state';
import { AccountCard } from './AccountCard';
import { Rebates } from './Rebates';

/** The member's savings accounts and premium rebates, with links to the pages for managing them. */
export default function FinancialSummary() {
  const texts = useTexts('financialSummary');
  const { navigate } = useModule<typeof layouts.frognew>();
  const vendor = useSelector(getFinancialProductVendor);
  // Only has the texts for the amounts, so the page works without it.
  const summary = useAnswer(hsa, savingsCalls.hsa, vendor);
  const balance = useAnswer(hsa, savingsCalls.memberBalance, {});
  const rebates = useAnswer(hsa, savingsCalls.medicalLossRatiosRequest, {});
  const init = useAnswer(hsa, savingsCalls.fsaInit, {});

  const accounts = accountsIn(balance.answer?.data);
  const years = (rebates.answer?.data ?? []).filter(({ rebateYear }) => rebateYear);
  const pages = pagesIn(init.answer?.data);
  const links = [
    { title: texts.accountPage, link: pages.account },
    { title: texts.rebatePage, link: pages.rebates },
  ].filter(({ link }) => link);

  const missing = [balance, rebates, init].filter(({ state }) => state !== 'shown');
  const isEmpty = !missing.length && !accounts.length && !years.length && !links.length;
  return (
    <>
      <AppHeader title="hsa" />
      <Screen>
        <PageState
          state={balance.state === 'loading' ? 'loading' : isEmpty ? 'empty' : 'shown'}
          title={texts.empty}
          message={texts.emptyMessage}
        >
          <View style={styles.accounts}>
            {accounts.map(account => (
              <AccountCard key={account.AccountId} account={account} summary={summary.answer} />
            ))}
          </View>
          <Rebates years={years} />
          {links.length ? (
            <RowCard>
              {links.map(({ title, link }) => (
                <LinkRow key={title} title={title} onPress={() => navigate('Disclaimer', { link })} />
              ))}
            </RowCard>
          ) : null}
          <PageState
            state={missing[0]?.state ?? 'shown'}
            onRetry={() => {
              for (const { retry } of missing) retry();
            }}
          />
        </PageState>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ accounts: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 } });
