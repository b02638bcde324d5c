/*
 * Explains kinds of care in everyday English and words the pharmacy pages. behavioralhealth
 * carries the definitions, the help lines and the sentences about who treats a condition; pharmacy
 * carries the texts on specialty medicines and home delivery. Phone numbers come from phones and
 * pharmacy addresses from pharmacyAddresses, so neither is written out among the words. Both
 * objects are built once, when the module loads.
 */
import type { CareGuideTexts, PharmacyTexts } from '../../../src/texts/careGuide';
import { phones } from '../../../src/texts/phones';
import { pharmacyAddresses } from '../links';

/**
 * The lists specialists, facilities and behavioralHealth share one shape, a title and a text, and
 * keep the order written here. The entries of careLines add a number and an event, a fixed code
 * that isn't wording and so shouldn't be reworded along with the title. callNurse and nurseNumber
 * are a pair, label and number. In conditionTitle the quotation marks are already there: with
 * asthma for [condition] it reads: Who treats “asthma”. conditionUnknown is for a condition with
 * no known specialist, and so points to a doctor or the nurses.
 */
export const behavioralhealth: CareGuideTexts = {
  bhTriageStep1ProviderCheck: 'Only those who also see patients by video',
  bhTriageStep1ToolTipLink: 'Care by video',
  toolTip:
    'You talk to each other on your phone or computer, from wherever you are. It costs you no more than a visit to the office.',
  needHelp: 'Not sure which one you need?',
  viewDefinitions: 'What these words mean',
  glossary: 'What these words mean',
  specialists: [
    { title: 'Medical specialist', text: 'A doctor for one part of the body or one kind of illness.' },
    { title: 'Optometrist', text: 'Checks your eyes and prescribes glasses. Doesn’t operate.' },
    { title: 'Ophthalmologist', text: 'A doctor for illnesses of the eye, who also operates.' },
    { title: 'Physical therapist', text: 'Helps you to move again after an injury or an operation.' },
  ],
  facilities: [
    { title: 'Hospital', text: 'For operations, births and whatever needs a bed and care around the clock.' },
    {
      title: 'Urgent care center',
      text: 'For what can’t wait but isn’t an emergency. You need no appointment.',
    },
    { title: 'Imaging center', text: 'Takes X-rays and scans, often for much less than a hospital.' },
    { title: 'Laboratory', text: 'Takes and examines blood and other samples.' },
  ],
  behavioralHealth: [
    {
      title: 'Therapist or counselor',
      text: 'Talks with you about what troubles you. Prescribes no medicine.',
    },
    { title: 'Psychologist', text: 'Tests, finds out what is behind it, and treats it by talking.' },
    { title: 'Psychiatrist', text: 'A doctor for the mind, who can also prescribe medicine.' },
    { title: 'Treatment center', text: 'A place to stay, or to go to every day, while you get well.' },
  ],
  whatToExpect: 'What to expect there',
  mentalHealthProfessional:
    'You talk in private, mostly for an hour, at their office or by video. Therapists help by talking; psychiatrists can also prescribe medicine.',
  mentalHealthFacility:
    'A team treats depression, anxiety and other illnesses of the mind. You go there by day, or stay while you need care around the clock.',
  addictionTreatmentFacility:
    'A team helps you to stop drinking or using drugs, safely from the first day on. You stay there for a while, or go there from home.',
  bhTriageStep1Title: 'Help for your mental health',
  bhTriageStep1SubTitle1: 'Talk to somebody now, or see who is near you.',
  careLines: [
    {
      title: 'Talk to a counselor',
      text: 'Day and night, free with your plan. You don’t have to say your name.',
      number: phones.counselors.number,
      event: 'COUNSELOR_LINE',
    },
    {
      title: 'Help with alcohol and drugs',
      text: 'For you or somebody close to you. They find a place that has room.',
      number: phones.addictionHelp.number,
      event: 'ADDICTION_LINE',
    },
  ],
  conditionTitle: 'Who treats “[condition]”',
  conditionText: 'Your own doctor knows you and is often the best start. These specialists treat it too.',
  conditionUnknown: 'We don’t know who treats this. Ask your doctor, or call our nurses.',
  callNurse: 'Ask a nurse, day and night',
  nurseNumber: phones.nurseLine.number,
};

/**
 * pharmacyAddresses is spread first, so a string written below would win over an address with the
 * same key. The ten days in homeDeliveryNote are plain text and not computed, so a change in
 * delivery time has to be made here by hand.
 */
export const pharmacy: PharmacyTexts = {
  ...pharmacyAddresses,
  byMailOrSpecial:
    'These medicines come to your door. Your doctor sends the prescription, and the plan’s pharmacy calls you before the first delivery.',
  pharmacyResourcesText: 'Prices, refills and covered medicines:',
  pharmacyResources: 'Help with medicines',
  specialtyTitle: 'Specialty pharmacies',
  rxMatSpecialtyCVSSpecialtyHemophilia: 'Medicines for hemophilia',
  rxMatSpecialtyCVSCaremark: 'Other special medicines',
  rxMatSpecialtyLine12GenoaHealthCare: 'Medicines for mental health',
  homeDeliveryTitle: 'Medicines by mail',
  homeDeliveryStart: 'Order medicines by mail',
  homeDeliveryNote:
    'The first delivery takes up to ten days. Ask your doctor for a small supply from a pharmacy nearby until then.',
};
