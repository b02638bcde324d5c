import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { useIsWide } from '@/components/page/useIsWide';
import { FooterLinks } from '../help/FooterLinks';
import { PastPayments } from '../history/PastPayments';
import { payment } from '../state';
import { useBalance } from '../useBalance';
import { PremiumCard } from './PremiumCard';
import { useUnsettled } from './useUnsettled';
import { WhatToPay } from './WhatToPay';

const CONTENT = { contentPath: 'commercial/payment-center/payment-center-tab' };

/** What is owed for each plan. Says first whether the member has to do anything. */
export function PaymentMultiContract() {
  const { state, plans, retry } = useBalance();
  const unsettled = useUnsettled(plans);
  const isWide = useIsWide();
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(payment.actions.actionPznContentRequest(CONTENT));
  }, [dispatch]);
  return (
    <>
      <PageState state={state} onRetry={retry}>
        <WhatToPay plans={plans} />
        <View style={[styles.cards, isWide && styles.inRow]}>
          {plans.map(plan => (
            <View key={plan.contractId} style={isWide && plans.length > 1 ? styles.half : null}>
              <PremiumCard plan={plan} isUnsettled={unsettled.includes(plan.contractId)} />
            </View>
          ))}
        </View>
      </PageState>
      <PastPayments />
      <FooterLinks />
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 15 },
  inRow: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  half: { width: '48.9%' },
});
