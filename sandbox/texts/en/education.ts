import type { DentalEducationTexts, PharmacyEducationTexts } from '../../../src/texts/education';
import { law } from '../../../src/texts/law';
import { phones } from '../../../src/texts/phones';
import { inWords } from '../../members/days';
import { educationLinks } from '../links';

const { season } = law.medicare;

export const dentalEducation: DentalEducationTexts = {
  ...educationLinks.dental,
  title: 'Your teeth and your plan',
  introduction: 'What is covered, what it costs, and where to go.',
  CDTDisclaimerCTA2025: 'What dental plans don’t cover',

  DntlCardBenTitle: 'What your plan pays',
  DntlCardBenDesc: 'See the price of a filling or a crown before you go.',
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
  questions: `How often can I have my teeth cleaned? | Twice a year. It costs you nothing with a dentist in your network.
Do I need a referral? | No. You can go to any dentist, including a specialist.
What is a deductible? | What you pay yourself each year before the plan helps. Check-ups and cleanings don’t count toward it.
What is the yearly maximum? | The most that your plan pays for your teeth in one year. After that you pay the rest yourself.
Are braces covered? | For children until they turn 19, when they are needed for their health.
Do I have to wait before I can use my benefits? | Not for check-ups and cleanings. Crowns and dentures are covered after six months.
What if I go to a dentist outside my network? | You may have to pay more. Ask for the price before the appointment.
How can I know the price of a treatment? | Ask your dentist to send us the plan for your treatment. We tell you both what you will pay.
What do I do in an emergency? | Go to the nearest dentist. Call us afterwards, and keep the bill.`,
};

export const pharmacyEducation: PharmacyEducationTexts = {
  ...educationLinks.pharmacy,
  title: 'Your medicines and your plan',
  introduction: 'How to find out what a medicine costs, and how to pay less.',
  drugList: 'See the list of covered medicines',
  prescriptions: 'See your prescriptions',
  questions: 'Common questions about medicines',

  stagesTitle: 'What you pay',
  stages: `Generic medicines | They work the same as the brand and cost the least.
Brand-name medicines | Ask your doctor whether there is a generic one.
Specialty medicines | For rare or serious conditions. Your doctor asks us for approval first.`,
  stagesMedicare: `First your deductible | Many plans have none. With one, you pay the full price until it is met.
Then your copay | You pay a part, and your plan pays the rest.
From the yearly limit on | You pay nothing for covered medicines until the end of the year.`,
  stagesSupplement: `From the pharmacy | Your plan doesn’t pay for these medicines. You need a separate plan for them: Medicare Part D. It tells you what each one costs, and where to get it.
No such plan yet? | You can choose one each year from ${inWords(season.from, 'en')} to ${inWords(season.to, 'en')}. Waiting can make it cost more for good. Our advisors help you: ${phones.advisors.number}.
From a doctor | Medicare and your plan pay for medicine that a doctor gives you, such as an infusion.`,

  deliveryTitle: 'How to get them',
  deliveries: `From a pharmacy | Take your prescription and your ID card to a pharmacy in your network. | Find a pharmacy
By mail | Get 90 days at once for medicines that you always take. Delivery is free. | Order by mail
From a specialty pharmacy | A pharmacist calls you and explains how to use the medicine. | See specialty pharmacies`,

  helpTitle: 'Hard to remember your medicines?',
  helpDescription: 'A pharmacist goes through them with you on the phone. It costs you nothing.',
  helpButton: 'Get help with my medicines',

  medicationTitle: 'Do you take many medicines?',
  medicationQuestions: `What is medication therapy management? | A talk with a pharmacist about everything you take, once a year or more often.
What is it good for? | The pharmacist finds medicines that don’t go together, and cheaper ones that help as well.
Who can take part? | Members with several long-term illnesses who take at least eight medicines for them. It costs nothing.
How does it work? | We call you to find a time. After the talk you get a list of your medicines and of what to do next.`,

  footerTitle: 'More help',
  footerDescription: 'These pages belong to our pharmacy partner.',
  priceCheck: 'Compare prices',
  refills: 'Order a refill',
};
