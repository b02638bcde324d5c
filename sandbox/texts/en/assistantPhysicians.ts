/*
 * Labels what the assistant shows about physicians: the member's primary care physician, search
 * results, locations and opening hours. The dated labels end in “from”, “until” or “on”, so a date
 * has to follow them to finish the phrase.
 */
import type { ChatPhysicianTexts } from '../../../src/texts/assistantPhysicians';

export const chatPhysicians: ChatPhysicianTexts = {
  label_pcp: 'Your primary care physician',
  label_pcp_starts: 'Your primary care physician from',
  label_pcp_until: 'Your primary care physician until',
  label_pcp_joiningNetwork: 'Joins your network on',
  label_pcp_leavingNetwork: 'Leaves your network on',
  label_accepting_new_patients: 'Takes new patients',
  label_pcp_loadMore: 'Show more doctors',
  label_full_search: 'Search all doctors',
  label_make: 'Make',
  label_mypcp: 'my primary care physician',
  title_primaryCare: 'Primary care physicians',
  title_locations: 'Locations',
  label_officeLocations: 'Office locations',
  label_location: 'Address',
  label_officeHours: 'Office hours',
  label_open_hours: 'Open',
  label_getDirections: 'Get directions',
};
