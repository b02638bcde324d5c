import { byKind, law } from '../../../src/texts/law';
import type { PaymentHelpTexts } from '../../../src/texts/paymentHelp';
import { phones } from '../../../src/texts/phones';
import { company } from '../../members/brandOf';
import { addresses } from '../addresses';
import { paymentLinks } from '../links';

const locations = {
  header: 'Pay in person',
  description: 'Stores near you take cash for your premium.',
  link: 'Find a place',
};
const otherWays = {
  header: 'Other ways to pay',
  description: 'By phone, by mail or through your bank.',
  link: 'See how',
};

const { days, months } = law.timeToPay;
const unpaid = (time: string) =>
  `Call us as soon as you know: ${phones.memberServices.number}. To keep your plan, you have to pay everything you owe; paying part of it isn’t enough. ${time}`;

export const paymentHelp: PaymentHelpTexts = {
  faqHeader: 'Questions about paying',
  accordionHeader1: 'How else can I pay my premium?',
  accordionContent_1: `By phone: call ${phones.memberServices.number}, ${phones.memberServices.hours.en}\nBy mail: send a check to ${company}, ${addresses.payments.line}, with your member ID on it.\nThrough your bank: add ${company} as a payee, with your member ID as the account.\nIn person: many stores take cash for your premium.`,
  accordionHeader8: 'Can I pay a doctor or a hospital here?',
  accordionContent_8:
    'No, here you pay your premium. Pay a doctor or a hospital the way their bill says. First compare it with your claim: it shows what you owe them, and why. If that is a lot at once, ask them to let you pay in parts.',
  accordionHeader2: 'What is autopay?',
  accordionContent_2:
    'We take your premium from your card or bank account on the day it is due, month after month. You can change the card, skip one payment or turn it off at any time, under Payment Settings.',
  accordionHeader3: 'When does my payment count?',
  accordionContent_3:
    'A payment in the app counts on the day you make it. Cash paid in a store counts the next day, and a check when it reaches us.',
  accordionHeader4: 'What if I can’t pay on time?',
  accordionContent_4: byKind(unpaid(`You usually have ${days} days from the due date.`), {
    advantage: unpaid(`You have at least ${months.advantage} months from the due date.`),
    supplement: unpaid(
      `You usually have ${days} days from the due date. Another supplement may refuse you afterwards.`,
    ),
    employer: unpaid(
      `You usually have ${days} days from the due date. If your employer pays for you, ask there.`,
    ),
    marketplace: unpaid(
      `With a tax credit you have ${months.withTaxCredit} months from the due date, but we may not pay for care after the first of them. Without one, you usually have ${days} days.`,
    ),
  }),
  accordionHeader5: 'I paid twice. What now?',
  accordionContent_5: `We keep the extra money for your next premium, so you’ll pay less then. If you’d like it back instead, call us: ${phones.memberServices.number}.`,
  accordionHeader6: 'Can somebody else pay for me?',
  accordionContent_6:
    'Yes. Anybody can pay your premium by phone, by mail or in a store. They need your member ID.',
  accordionHeader7: 'Is it safe to enter my card here?',
  accordionContent_7:
    'Yes. The number of your card or account goes straight to the payment processor. We never see or keep it.',

  footer: [
    locations,
    { header: 'Billing support', description: 'We answer questions about your premium.', link: 'Call us' },
    otherWays,
  ],
  medicareFooter: [
    locations,
    {
      header: 'Medicare billing support',
      description: 'We answer questions about your bill, including premiums taken from Social Security.',
      link: 'Call the Medicare team',
    },
    otherWays,
  ],
  ...paymentLinks,
};
