/*
 * Holds the English help texts on dental care and on medicines, as two independent objects. Each
 * starts from its own set of links and adds titles, lists of questions and short explanations.
 * Phone numbers, opening hours and the dates for choosing a drug plan come from shared tables,
 * while other figures are written straight into the sentences. All of it is worked out once, when
 * the module loads.
 */
import type { DentalEducationTexts, PharmacyEducationTexts } from '../../../src/texts/education';
import { law } from '../../../src/texts/law';
import { phones } from '../../../src/texts/phones';
import { inWords } from '../../members/days';
import { educationLinks } from '../links';

/**
 * The yearly period in which a Medicare drug plan can be chosen. Its two ends, from and to, are
 * turned into English words by inWords for a single sentence in stagesSupplement. Taking them from
 * law keeps that sentence in step with other texts that read the same dates.
 */
const { season } = law.medicare;

/**
 * The link entries are spread first, so a key written below would win over one of the same name.
 * Number and hours come from the member services entry in phones, and TTY has a number of its own.
 * Several answers lean on the same rules: cleanings cost nothing in the network, don't count
 * toward the deductible and need no waiting. If one of these rules changes, go through the whole
 * list. The age of 19 for braces is plain text and follows no table.
 */
export const dentalEducation: DentalEducationTexts = {
  ...educationLinks.dental,
  title: 'Your teeth and your plan',
  introduction: 'What is covered, what it costs, and where to go.',
  CDTDisclaimerCTA2025: 'What dental plans don’t cover',

  DntlCardBenTitle: 'What your plan pays',
  DntlCardBenDesc: 'See what a filling or a crown costs you before you go.',
  DntlCardBenCtaTitleOne: 'Evidence of coverage',
  DntlCardBenCtaTitleTwo: 'Look up a price',
  claimsTitle: 'Dental claims',
  claimsText: 'Is one missing among your claims? Our partner has it.',
  claimsLink: 'See your dental claims',

  DentistCardDesc: 'You pay less with a dentist in your network.',
  DentistCardCtaTitle: 'Find a dentist',

  CustServInfoTitle: 'Questions? Talk to us',
  CustServOfficeHours: 'Open',
  CustServTime: phones.memberServices.hours.en,
  CustServPhone: 'Phone',
  CustServPhoneNum: phones.memberServices.number,
  CustServTTY: 'TTY',
  CustServTTYNum: phones.tty.number,

  questionsTitle: 'Good to know',
  questions: [
    {
      title: 'How often can I have my teeth cleaned?',
      text: 'As often as your dentist advises, mostly twice a year. It costs you nothing in your network.',
    },
    { title: 'Do I need a referral?', text: 'No. You can go to any dentist, including a specialist.' },
    {
      title: 'What is a deductible?',
      text: 'What you pay yourself each year before the plan helps. Check-ups and cleanings don’t count toward it.',
    },
    {
      title: 'What is the yearly maximum?',
      text: 'The most that your plan pays for your teeth in one year. After that you pay the rest yourself.',
    },
    {
      title: 'Are braces covered?',
      text: 'For children until they turn 19, when they are needed for their health.',
    },
    {
      title: 'Do I have to wait before I can use my benefits?',
      text: 'Not for check-ups and cleanings. Where you have to wait, as for a crown in a dental plan, your benefits say from which day we pay.',
    },
    {
      title: 'What if I go to a dentist outside my network?',
      text: 'You may have to pay more. Ask for the price before the appointment.',
    },
    {
      title: 'How can I know the price of a treatment?',
      text: 'Ask your dentist to send us the plan for your treatment. We tell you both what you will pay.',
    },
    {
      title: 'What do I do in an emergency?',
      text: 'Go to the nearest dentist. Call us afterwards, and keep the bill.',
    },
  ],
};

/**
 * Three lists explain the price, each ordered differently. stages goes by type of medicine,
 * starting with the cheapest; stagesMedicare follows the year, from deductible to copay to the
 * yearly limit, so its entries can't be swapped; stagesSupplement goes by where the medicine comes
 * from, because that plan pays only for what a doctor gives. In deliveries, link is the label of
 * the link and not its target. The 90 days and the eight medicines are typed into the sentences
 * and must be changed by hand.
 */
export const pharmacyEducation: PharmacyEducationTexts = {
  ...educationLinks.pharmacy,
  title: 'Your medicines and your plan',
  introduction: 'How to find out what a medicine costs, and how to pay less.',
  drugListName: 'List of covered drugs',
  drugList: 'See the list of covered medicines',
  prescriptions: 'See your prescriptions',
  questions: 'Common questions about medicines',

  stagesTitle: 'What the price depends on',
  stages: [
    { title: 'Generic medicines', text: 'They work the same as the brand and cost the least.' },
    { title: 'Brand-name medicines', text: 'Ask your doctor whether there is a generic one.' },
    {
      title: 'Specialty medicines',
      text: 'For rare or serious conditions. Your doctor asks us for approval first.',
    },
  ],
  stagesMedicare: [
    {
      title: 'First your deductible',
      text: 'Many plans have none. With one, you pay the full price until it is met.',
    },
    { title: 'Then your copay', text: 'You pay a part, and your plan pays the rest.' },
    {
      title: 'From the yearly limit for medicines on',
      text: 'You pay nothing for covered medicines until the end of the year.',
    },
  ],
  stagesSupplement: [
    {
      title: 'From the pharmacy',
      text: 'Your plan doesn’t pay for these medicines. You need a separate plan for them: Medicare Part D. It tells you what each one costs, and where to get it.',
    },
    {
      title: 'No such plan yet?',
      text: `You can choose one each year from ${inWords(season.from, 'en')} to ${inWords(season.to, 'en')}. Waiting can make it cost more for good. Our advisors help you: ${phones.advisors.number}.`,
    },
    {
      title: 'From a doctor',
      text: 'Medicare and your plan pay for medicine that a doctor gives you, such as an infusion.',
    },
  ],

  deliveryTitle: 'How to get them',
  deliveries: [
    {
      title: 'From a pharmacy',
      text: 'Take your prescription and your ID card to a pharmacy in your network.',
      link: 'Find a pharmacy',
    },
    {
      title: 'By mail',
      text: 'Get 90 days at once for medicines that you always take. Delivery is free.',
      link: 'Order by mail',
    },
    {
      title: 'From a specialty pharmacy',
      text: 'A pharmacist calls you and explains how to use the medicine.',
      link: 'See specialty pharmacies',
    },
  ],

  helpTitle: 'Hard to remember your medicines?',
  helpDescription: 'A pharmacist goes through them with you on the phone. It costs you nothing.',
  helpButton: 'Get help with my medicines',

  medicationTitle: 'Do you take many medicines?',
  medicationQuestions: [
    {
      title: 'What is medication therapy management?',
      text: 'A talk with a pharmacist about everything you take, once a year or more often.',
    },
    {
      title: 'What is it good for?',
      text: 'The pharmacist finds medicines that don’t go together, and cheaper ones that help as well.',
    },
    {
      title: 'Who can take part?',
      text: 'Members with several long-term illnesses who take at least eight medicines for them. It costs nothing.',
    },
    {
      title: 'How does it work?',
      text: 'We call you to find a time. After the talk you get a list of your medicines and of what to do next.',
    },
  ],

  footerTitle: 'More help',
  footerDescription: 'These pages belong to our pharmacy partner.',
  priceCheck: 'Compare prices',
  refills: 'Order a refill',
};
