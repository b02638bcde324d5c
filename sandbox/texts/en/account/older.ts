/*
 * Gives the English wording for the older account pages: the names of their sections, the doctor,
 * emergency contacts and the photo.
 */
import type { OlderAccountTexts } from '../../../../src/texts/account/older';

/**
 * The percent sign is part of the sentence, so [percent] takes the bare number: 40 gives '40% of
 * your profile is filled in.' [name] stands twice in the question about emergency contacts, once
 * in its title and once in its note.
 */
export const older: OlderAccountTexts = {
  sections: {
    profileOptimization: 'Profile',
    addresses: 'Addresses',
    contacts: 'Contact',
    pcp: 'Doctor',
    emergencyContacts: 'Emergency',
    education: 'Education',
    secondaryInsurance: 'Other insurance',
    relationships: 'Family',
    accountManagement: 'Security',
    reld: 'About you',
    languagePreference: 'Languages',
  },
  profileComplete: '[percent]% of your profile is filled in.',
  myPCPDoctor: 'Your doctor',
  managePCP: 'See or change your doctor',
  seePCP: 'See your doctor',
  removeEmergencyContact: 'Remove',
  endEmergencyContact: 'Stop calling [name] in an emergency?',
  endEmergencyContactNote:
    'Nothing else changes for [name]. You can name somebody again on the page of your care team.',
  endEmergencyContactYes: 'Yes, remove',
  photoTitle: 'Your photo',
  photoTutorial: 'You can add a photo here. Only you see it.',
  chooseImage: 'Change photo',
  chooseImageDesc: 'Take a new one, or choose one that you have.',
  deletePhoto: 'Delete photo',
};
