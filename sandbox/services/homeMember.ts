import { accountOperations } from '../../src/services/member/account';
import { dashboardOperations } from '../../src/services/member/dashboard';
import { featureInitOperations } from '../../src/services/member/featureInit';
import { messageOperations } from '../../src/services/member/messages';
import { networkOperations } from '../../src/services/member/networks';
import { paymentOperations } from '../../src/services/member/payments';
import { answer, type Call } from '../answering';
import { day } from '../members/days';
import { openDelegation, openPlan } from '../members/openPlan';

type Asking = Pick<Call, 'member' | 'memory'>;

/** Premiums are due with the month that they pay for. */
const nextMonth = () => day({ months: 1 }).replace(/..$/, '01');

/** What is owed for a plan, and since or until when. For all others nothing is to be paid. */
const BILLS: Readonly<Record<string, { amount: number; due: () => string; autopay?: boolean }>> = {
  C1001: { amount: 412.5, due: nextMonth, autopay: true },
  C1002: { amount: 27.4, due: nextMonth },
  C1004: { amount: 96, due: nextMonth },
  C1005: { amount: 164.9, due: () => day({ days: -12 }) },
};

answer(paymentOperations, {
  getAccountBalances: call => {
    const { contract } = openPlan(call) ?? {};
    const bill = BILLS[contract?.contractNumber ?? ''];
    if (!contract || !bill)
      return { data: { planDetails: [], totalBalanceAmtDue: 0, cipId: contract?.cipid } };
    return {
      data: {
        cipId: contract.cipid,
        totalBalanceAmtDue: bill.amount,
        planDetails: [
          {
            contractId: contract.contractNumber ?? '',
            planAmountDue: bill.amount,
            invoiceAmtDue: bill.amount,
            invoiceId: 'I-2041',
            invoiceDueDt: bill.due(),
            products: [{ productType: 'Health', planNm: contract.planName ?? '' }],
            policyEffDt: contract.effectiveDate,
            scheduledAPO: { enabled: bill.autopay ? 'Y' : 'N' },
          },
        ],
      },
    };
  },
});

const hasNews = ({ member }: Asking) => member.userId === 'ada';

answer(messageOperations, {
  getMessageCenterNotification: call => ({ data: { hasUnreadMessages: hasNews(call) } }),
});

const SHORTCUTS = ['idCard', 'claims', 'benefits', 'deductibles', 'payments', 'careTeam'];

const shortcutsOf = ({ memory }: Asking) => memory.get('shortcuts', () => new Set(SHORTCUTS));

answer(dashboardOperations, {
  dashboardAccessRules: call => {
    const may = openDelegation(call)?.access ?? 'edit';
    return { data: { rules: { carouselActions: may, behavioralHealthBanner: may } } };
  },
  getBadges: call => ({ messageCenter: hasNews(call) ? 2 : 0 }),
  getDashboardPreferences: call => ({
    data: [...shortcutsOf(call)].map(key => ({ key })),
    personaId: 'member',
  }),
  postDashboardPreferences: call => {
    const shortcuts = shortcutsOf(call);
    for (const { key = '' } of call.request.delete) shortcuts.delete(key);
    for (const { key = '' } of call.request.add) shortcuts.add(key);
    return { responseCode: 0 };
  },
  getProfileImage: () => '',
});

answer(accountOperations, {
  getMyAccount: ({ member }) => ({
    data: {
      addresses: [
        {
          type: 'permanentAddress',
          addressLine1: '12 Harbor Street',
          city: 'Linden',
          // The plan's network ends at the state line: Dina lives beyond it.
          ...(member.userId === 'dina'
            ? { state: 'NX', postalCode: '80410' }
            : { state: 'KX', postalCode: '900120000' }),
          countyCode: '001',
          countyName: 'Linden',
        },
      ],
      contacts: [
        { type: 'email', value: `${member.userId}@example.com`, verified: member.emailVerified !== false },
        { type: 'mobile', value: `555010${member.memberNumber.slice(-1)}`, verified: false },
      ],
    },
  }),
});

answer(networkOperations, {
  getNetworkCodes: () => ({
    networks: {
      memberNetworkList: [
        { networkCode: 'KXH1', health: true, dental: false },
        { networkCode: 'KXH2', health: true, dental: false },
        { networkCode: 'KXD1', health: false, dental: true },
      ],
    },
  }),
});

answer(featureInitOperations, { getFeatureInitAlt: () => ({ data: {} }) });
