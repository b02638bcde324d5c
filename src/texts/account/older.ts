import type { With } from '../fill';

/** The account of older plans, on one page. */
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
  /** Nobody else is told, and the plan stays as it is. */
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
