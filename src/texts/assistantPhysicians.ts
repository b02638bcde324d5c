/** Choosing a primary care physician with the assistant. */
export interface ChatPhysicianTexts {
  label_pcp: string;
  label_pcp_starts: string;
  label_pcp_until: string;
  label_pcp_joiningNetwork: string;
  label_pcp_leavingNetwork: string;
  label_accepting_new_patients: string;
  label_pcp_loadMore: string;
  label_full_search: string;
  /** "Make Lena Ortiz my primary care physician": the name is inserted between the two texts. */
  label_make: string;
  label_mypcp: string;
  title_primaryCare: string;
  title_locations: string;
  label_officeLocations: string;
  label_location: string;
  label_officeHours: string;
  label_open_hours: string;
  label_getDirections: string;
  label_moreDetails: string;
  label_choose_pcp: string;
  label_wallet: string;
  title_about: string;
  title_reviews: string;
  title_plansAccepted: string;
  label_specialties: string;
  label_certified: string;
  label_languages: string;
  label_hospitals: string;
  label_graduated: string;
  label_notKnown: string;
}
