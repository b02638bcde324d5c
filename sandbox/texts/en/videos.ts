import { phones } from '../../../src/texts/phones';
import type { FilmTitles, VideoTexts } from '../../../src/texts/videos';

export const filmTitles: FilmTitles = {
  onboardingVideo: 'Your plan in two minutes',
  coverage1: 'Spend less on care',
  coverage2: 'Your benefits and costs',
  coverage3: 'Save on your medicines',
  siteOfService: 'Where to go for care',
  preventiveVsDiagnostic: 'Check-up or test?',
  maternity: 'Expecting a child',
  claimsVideo: 'What happens to a claim',
  coverageBreakdown: 'Coverage breakdown',
};

export const videos: VideoTexts = {
  inWords: 'The video in words',
  onboardingVideo: `Show your ID card at every visit. It is in this app.
Doctors in your plan’s network cost you less than others.
Many check-ups and vaccines cost you nothing.
Not sure where to go? A nurse tells you, ${phones.nurseLine.hours.en}: ${phones.nurseLine.number}.`,
  coverage1: `Choose doctors in your plan’s network.
Ask for the price before a test or an operation: this app estimates it.
An urgent care center costs less than an emergency room when your life isn’t in danger.
Ask for generic medicines. They work the same and cost less.`,
  coverage2: `The deductible is what you pay first, before your plan shares the costs.
After that you pay a part of each bill, and your plan pays the rest.
Once you reach the out-of-pocket maximum, your plan pays all covered care for the rest of the year.
“Plan spending” shows where you stand.`,
  coverage3: `Generic medicines work like the brand and cost less.
Pharmacies in your plan’s network have the lower price.
For medicines that you take every day, ask for 90 days at once.
Look your medicine up in the plan’s list before you fill a new prescription.`,
  siteOfService: `For a cold, a rash or a refill, a video visit is quickest.
For a sprain or a fever in the evening, go to an urgent care center.
For chest pain, trouble breathing or heavy bleeding, call ${phones.emergency.number}.
The same test may cost less outside a hospital: ask before you book.`,
  preventiveVsDiagnostic: `A preventive visit looks for problems before you feel any. In your plan’s network it costs you nothing.
A diagnostic test looks for the cause of something that you or your doctor noticed. You may pay a part of it.
One visit can be both. Ask your doctor which tests belong to the check-up.`,
  maternity: `See your doctor as soon as you know.
Routine visits before the birth cost you nothing in your plan’s network.
Ask whether hospital and doctor are both in your plan’s network.
Add your child to the plan soon after the birth. Call us for the deadline.`,
  claims: `After a visit, the doctor’s office sends us the bill. That is a claim.
We check what your plan pays, and show you what is left for you.
A claim is not a bill. Pay when the office sends you theirs, and compare the two.
If you don’t agree with a decision, you can appeal it.`,
  errorPageTitle: 'This video can’t be shown now',
  errorPageText: 'Nothing about your plan has changed.',
  errorPageCTA: 'Go to the home page',
  errorPageOtherVidoes: 'Another video made for you',
};
