/*
 * Holds the English wording about deductibles, out-of-pocket maximums, limited visits and pharmacy
 * spending. Most of it is fixed text with square-bracket placeholders, which stay literal here and
 * need their values when shown. The pharmacy pages are the exception: they are put together
 * through byKind, from a default pair of pages and a separate pair for each of three kinds of
 * plan. Two page constants feed that call, and one of them is shared by all four pairs.
 */
import type { DeductiblesTexts, PharmacyPage } from '../../../src/texts/deductibles';
import { byKind } from '../../../src/texts/law';

/**
 * This page goes into the default pair alone. The advantage, dental and supplement pairs each
 * write their own page under the same label, because the answers differ: here copays for covered
 * medicines count toward the out-of-pocket maximum, while the advantage page says that medicines
 * from the pharmacy don't. A correction made here therefore doesn't reach those three, and has to
 * be checked against each of them by hand.
 */
const whatCounts: PharmacyPage = {
  label: 'What counts',
  sections: [
    {
      title: 'Do medicines count toward my deductible?',
      text: 'Copays don’t. Where you pay the full price until your deductible is met, that counts, if your plan covers the medicine and you buy it at a pharmacy in your network.',
    },
    {
      title: 'And toward my out-of-pocket maximum?',
      text: 'Every copay for a covered medicine does. Once you reach the maximum, your plan pays for them in full.',
    },
    {
      title: 'What about coupons?',
      text: 'Only what you pay yourself counts, not what a coupon takes off the price.',
    },
  ],
};

/**
 * The same object stands second in the default pair and in the pairs for advantage, dental and
 * supplement, so one edit here changes the advice for all four. For that reason the text must hold
 * for each kind of plan, including those whose own first page says that the plan doesn't pay for
 * medicines from the pharmacy. Code that changed the object while running would change it in all
 * four places too.
 */
const payLess: PharmacyPage = {
  label: 'Pay less',
  sections: [
    {
      title: 'Ask for the generic',
      text: 'It works like the brand and often costs a fraction. Your doctor or pharmacist can change it.',
    },
    {
      title: 'Order 90 days at once',
      text: 'Three months by mail usually cost less than three refills at the counter.',
    },
    {
      title: 'Compare pharmacies',
      text: 'The price of the same medicine differs from one pharmacy to the next.',
    },
  ],
};

/**
 * Both limits have the same shape: left while money remains, met once the limit is reached, none
 * where the plan has no such limit. ofFamily rewords left and met but has no none of its own. The
 * <b> tags are part of the strings, so these must be shown by something that understands them.
 * [allowed:visit|visits] offers a singular and a plural for the number: with 3 used of 20 allowed,
 * visitsOf reads "3 of 20 visits", and with 1 allowed, visitsAYear reads "1 visit a year". A
 * translation must keep the placeholder names unchanged.
 */
export const deductibles: DeductiblesTexts = {
  deductible: {
    title: 'Deductible',
    meaning:
      'What you pay first each year for care without a fixed price. Check-ups are free from the start.',
    meaningMedicare: 'What you pay first each year for care without a fixed price. Preventive care is free.',
    left: '<b>[amount] left</b> of the deductible',
    met: '<b>All paid.</b> The plan now pays its part.',
    ofFamily: {
      left: '<b>[amount] left of the family’s deductible.</b> Then the plan pays its part for everybody.',
      met: '<b>The family has paid its deductible.</b> The plan now pays its part for everybody.',
    },
    none: 'There is none: the plan pays its part from the first visit.',
  },
  outOfPocket: {
    title: 'Out-of-pocket maximum',
    meaning:
      'The most you pay for covered care in a year: deductible, copays and coinsurance. Premiums don’t count.',
    meaningMedicare:
      'The most you pay for care that Medicare covers in a year. Premiums and most medicines don’t count.',
    left: '<b>[amount] left</b> until the plan pays 100%',
    met: '<b>Reached.</b> The plan pays 100% of covered care for the rest of the year.',
    ofFamily: {
      left: '<b>[amount] left until the family’s maximum.</b> Then the plan pays 100% for everybody.',
      met: '<b>The family has reached its maximum.</b> The plan pays 100% of covered care for everybody, for the rest of the year.',
    },
    none: 'There is none here: you keep paying your part all year.',
  },
  noneInSupplement: 'You have none. Your plan pays what Medicare leaves to you, from the first visit.',
  medicinesStay: 'You still pay your part for medicine from the pharmacy.',
  yourShare: 'You pay [share] of the price.',
  family: 'Whole family',
  spendingOf: '[name]’s spending',
  spendingYours: 'Your spending',
  spendingOfFamily: 'Your family’s spending',
  network: 'Network',
  inNetwork: 'In-network',
  outOfNetwork: 'Out-of-network',
  tierOne: 'Preferred doctors',
  tierTwo: 'Other doctors in network',
  preferredNetwork: 'Preferred network',
  updated: 'Updated [date]',
  planYear: 'Care from [from] to [to] counts.',
  spentOf: 'spent of [amount]',
  notKnown: 'We don’t know yet how much of it you have used.',
  empty: 'Nothing to show yet',
  emptyMessage: 'Once your plan has started, you will see here what you have spent and what is left.',
  ended: 'This plan has ended',
  endedMessage: 'Nothing counts toward its limits any more. What it has paid stays among your claims.',

  visits: 'Visits your plan pays for',
  visitsFor: 'Visits your plan pays for: [name]',
  visitsNote: 'Your plan pays for this many visits each plan year. You pay for any others.',
  visitsOf: '[used] of [allowed] [allowed:visit|visits]',
  visitsAYear: '[allowed] [allowed:visit|visits] a year',
  visitsWithoutLimit: '[used] so far',
  noVisits: 'None',
  noVisitsLeft: 'None left this year. You’d pay for the next visit yourself.',

  byMonth: 'See your spending in detail',
  byMonthNote: 'And what the money was for',
  viewClaims: 'Your claims',
  viewBenefits: 'What your plan covers',
  planDocuments: 'Download your plan documents',
  plansInfoNote: 'What counts',
  plansInfoNoteDesc:
    'Amounts change once a claim is decided. That can take some weeks, so a recent visit may be missing.',

  spentThisYear: 'spent this year',
  spentThisMonth: 'spent this month',
  claimsThisYear: 'claims this year',
  costs: 'Costs',
  deductibleCosts: 'Deductible costs',
  outOfPocketCosts: 'Out-of-pocket costs',
  careInNetwork: 'In-network',
  careInAllTiers: 'All doctors in network',
  careOutOfNetwork: 'Out-of-network',
  oneMonth: '30 Day',
  threeMonths: '90 Day',
  year: 'Yearly',
  graph: 'Graph',
  table: 'Table',
  course: 'Spending grew from [from] to [to] by [date].',
  nothingSpent: 'Nothing was spent in this time.',
  deductibleNoData: 'Looks like no information is available yet',
  tableTitle: 'Date, amount spent and yearly total',
  reversedClaimBanner: 'A claim was taken back, so some amounts are lower than before.',
  date: 'Date',
  amountSpent: 'Amount spent',
  yearlyCumulative: 'Yearly cumulative',
  deductibleMet: 'Deductible met',
  oopMet: 'Out-of-pocket maximum met',
  byService: 'What it was for',
  overTheYear: 'How it added up',
  openClaim: 'See the claim',

  deductiblesLegacyHeader: 'Plan spending',
  yourDeductible: 'Deductible',
  yourOutOfPocket: 'Out-of-pocket maximum',
  familyDeductible: 'Family deductible',
  familyOutOfPocket: 'Family out-of-pocket maximum',
  limit: 'Limit',
  paid: 'Paid',
  remaining: 'Remaining',

  pharmacySpending: 'Pharmacy spending',
  pharmacyPages: byKind([whatCounts, payLess], {
    advantage: [
      {
        label: 'What counts',
        sections: [
          {
            title: 'Do medicines from the pharmacy count toward my out-of-pocket maximum?',
            text: 'No. Medicare sets another yearly limit for them. Once you reach it, you pay nothing for covered medicines until the end of the year.',
          },
          {
            title: 'And medicines that a doctor gives me?',
            text: 'What you pay for them counts, as for any other care.',
          },
        ],
      },
      payLess,
    ],
    dental: [
      {
        label: 'What counts',
        sections: [
          {
            title: 'Does my plan pay for medicines?',
            text: 'No, it covers your teeth. Look in your health plan for what counts there.',
          },
        ],
      },
      payLess,
    ],
    supplement: [
      {
        label: 'What counts',
        sections: [
          {
            title: 'Does my plan pay for medicines?',
            text: 'Not from the pharmacy. If you have a Medicare drug plan (Part D), what you pay there counts in that plan.',
          },
        ],
      },
      payLess,
    ],
  }),
};
