import type { With } from '../fill';

/** The account page of older plans. */
export interface OlderAccountTexts {
  /** The names of its sections. */
  sections: Readonly<
    Record<
      | 'profileOptimization'
      | 'addresses'
      | 'contacts'
      | 'pcp'
      | 'emergencyContacts'
      | 'education'
      | 'secondaryInsurance'
      | 'relationships'
      | 'accountManagement'
      | 'reld'
      | 'languagePreference',
      string
    >
  >;
  profileComplete: With<'percent'>;
  myPCPDoctor: string;
  managePCP: string;
  seePCP: string;
  /** Nobody else is informed, and the plan doesn't change. */
  removeEmergencyContact: string;
  endEmergencyContact: With<'name'>;
  endEmergencyContactNote: With<'name'>;
  endEmergencyContactYes: string;
  photoTitle: string;
  photoTutorial: string;
  chooseImage: string;
  chooseImageDesc: string;
  deletePhoto: string;
}
