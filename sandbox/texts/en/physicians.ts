import type { PhysicianFailureTexts, PhysicianTexts } from '../../../src/texts/physicians';

export const physicians: PhysicianTexts = {
  updatePCP: 'Change',
  choosePcp: 'Choose as my doctor',
  choosePcpFor: 'Choose for [person]',
  pcpNotNeededFor: '[person] can see this doctor without choosing one first.',
  searchPcpFor: 'Choose [person]’s primary care doctor',
  searchPcp: 'Choose your primary care doctor',
  searchPcpText:
    'See this doctor first, for check-ups and whenever you are unwell. They know which specialist to send you to.',
  doctororBusinessName: 'Doctor’s name',
  nameTooShort: 'Enter at least three letters of the doctor’s name, or leave the field empty.',
  addressError: 'We don’t have your home address, so we can’t look for doctors near you. Call us to add it.',
  addPcpLabel: 'Choose a doctor for everyday care',
  addPcpText:
    'With one doctor who knows you, check-ups and referrals are easier. You can change your mind at any time.',
  addPcpButton: 'Find a doctor',
  notNow: 'Not now',
  getZerozuzWarning:
    'This doctor doesn’t work at a Zerozuz Care Center. With this choice, visits to the centers may cost you more.',
  continue: 'Continue anyway',
  pcpModalContent:
    'With a doctor from outside the Zerozuz Care Centers, visits to the centers may cost you more.',
  cancelButton: 'Don’t change',
  continueAnyway: 'Continue anyway',
  pcpChooseDate: 'Start date',
  selectDate: 'Choose a day',
  askOffice: 'If you are new there, call the office first.',
  dateMissing: 'Choose the start date.',
  pcpChooseDateTitle: 'When should [name] become your primary care doctor?',
  pcpChooseDateTitleFor: 'When should [name] become [person]’s primary care doctor?',
  pcpChooseDateText: 'Changes take effect on the first day of a month.',
  pcpSureTitle: 'Choose [name] as your primary care doctor?',
  pcpSureText: 'This change takes effect today.',
  pcpApply: 'Confirm the change',
  pcpChanged: 'The new doctor is chosen',
  pcpGap:
    '[name] leaves your network on [date]. Choose an earlier day, so that you have a doctor the whole time.',
  pcpFrom: '[name] will be your primary care doctor starting [date]. Until then, nothing changes.',
  pcpFromFor: '[name] will be [person]’s primary care doctor starting [date]. Until then, nothing changes.',
  pcpNow: '[name] is your primary care doctor now.',
  pcpNowFor: '[name] is [person]’s primary care doctor now.',
  pcpNext:
    'You can make your first appointment now. Tell the office that you are a new patient, and bring your member ID card.',
  pcpNextFrom:
    'You can already make an appointment for [date] or later. Tell the office that you are a new patient, and bring your member ID card.',
  confirmationNumber: 'Confirmation number',
  pcpUntil: 'Primary care doctor until [date].',
  pcpModalErrorHeader: 'Nothing has changed',
  pcpModalErrorDesc:
    'The request to change your primary care doctor didn’t go through. Please try again later. You may need to sign out of your online member account and then sign back in to make the update.',
  pcpModalErrorSubDesc: 'You can also call the number on the back of your member ID card for help.',
  close: 'Close',
  pcpModalOtherErrorSubDesc: 'You can also call the number on the back of your member ID card for help.',
  pcpOtherModalErrorDesc:
    'We can’t tell yet whether your doctor was changed. Try again: it won’t be changed twice.',
};

export const pcpFailErrors: PhysicianFailureTexts = {
  '101119': 'The change can’t start on that day any more. Please choose a later one.',
  '101144': 'You had no coverage on the day that you chose. Please choose another one.',
  '101145': 'This is your primary care doctor already.',
  NF06: 'This doctor can’t take you as a new primary care patient. Please choose another one.',
  '101108': 'We couldn’t find this doctor. Please choose another one, or call us.',
};
