/*
 * Labels the links to further help around finding care, such as a state office, cost comparison
 * and doctors by video. careAddresses is spread in first, and the labels written after it win if a
 * key occurs in both.
 */
import type { CareLinkTexts } from '../../../src/texts/careLinks';
import { careAddresses } from '../links';

export const careLinks: CareLinkTexts = {
  ...careAddresses,
  calveraDepartmentOfHealth: 'State Department of Health',
  americanBoardOfMedicalSpecialties: 'Check a doctor’s board certification',
  mentalHealthSubstance: 'Help with mental health and addiction',
  compareMedicalCosts: 'Compare costs of care',
  nationallyLabel: 'Doctors in other states',
  vaskaDentalCarePrepaidPlan: 'Dentists of the prepaid dental plan',
  findADentist: 'Find a dentist',
  careTeamPage: 'Your care team',
  otherResources: 'More help',
  zerozuzHeader: 'Zerozuz Virtual Care',
  myVaskaZerozuz: 'Your plan includes Zerozuz: doctors by video, day and night, at no cost.',
  myVaskaZerozuzBtnText: 'See a doctor now',
  zerozuzDesc: 'See a doctor by video, from wherever you are.',
  zerozuzButtonText: 'Open Zerozuz',
};
