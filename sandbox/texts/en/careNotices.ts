/*
 * Words the notices shown around finding doctors, pharmacies and prices. Five objects each serve
 * one kind of notice, and none depends on another. Several notices are cut into pieces, so that
 * part of a sentence can be a link, bold or a name; such pieces make sense only in their order and
 * have to be reworded together.
 */
import type {
  FindCareBannerTexts,
  PartnerNoticeTexts,
  PharmacyNoticeTexts,
  PriceNoticeTexts,
  ResultNoticeTexts,
} from '../../../src/texts/careNotices';

export const resultNotices: ResultNoticeTexts = {
  needReferral: 'Do I need a referral?',
  goodToKnow: 'Good to know',
  networkLink: 'How your network works',
  networkNotice: 'tells you when a visit needs a referral.',
  noReferral: 'You don’t need a referral here. Have your ID card ready.',
  networkPage: 'https://example.com/your-network',
  partnerNotice:
    'Your plan’s partners in other states are listed here. Ask before the visit whether they take your plan.',
  anywhereNotice: 'Any doctor who takes Medicare will do, in every state. Ask before the visit.',
  partnerVideoNotice: 'We can’t tell who there sees patients by video. Ask them.',
  threeHundredresultsBannerNative:
    'That is a long list. Name a specialty or choose a shorter distance to see who fits best.',
  providerL1IndicatorDesc:
    'Level 1 providers may cost you less: look for “Level 1 provider” on the cards. Ask before the visit whether they still are.',
  rewardsShoppableTitle: 'Choose well and earn a reward',
  rewardsMriContent: 'Some places charge much less for the same MRI.',
  rewardsCtScanContent: 'Some places charge much less for the same CT scan.',
  rewardsBaseContent: 'Go to one that your plan recommends, and you get a gift card.',
  virtualVisit: 'See a doctor by video today',
  erBanner: 'Your care center is open late. For anything but an emergency, call there first.',
  totalCarePlusProgramSubDescription: 'See what the care centers offer',
  careTeamLead: 'Done:',
  careTeamAdded: 'is on your care team now.',
  careTeamRemoved: 'is no longer on your care team.',
  careTeamNote: 'You can change this at any time.',
  careTeamLink: 'See your care team',
  addCareteamError: 'Your care team could not be changed. Nothing is lost: please try again.',
  appointmentSchedNoteLine1: 'Booking a visit',
  appointmentSchedNoteLine2a: 'Some offices let you book in the app.',
  appointmentSchedNoteLine2b: 'Look for “Book” on their cards. ',
  appointmentSchedNoteLine2c: 'Before you go, have these ready:',
  appointmentSchedNoteLine3: 'your member ID card',
  appointmentSchedNoteLine4: 'a list of the medicines that you take',
  appointmentSchedNoteLine5: 'the questions that you want to ask',
  ostrelaDisclaimer: 'Doctors and places can leave the network. Ask when you make an appointment.',
};

export const partnerNotices: PartnerNoticeTexts = {
  specialistBanner: 'Your care center can find the right specialist with you and make the appointment.',
  emergencyBanner: 'Your care center sees you the same day for most urgent needs.',
};

/**
 * The nine pieces form one text, read from 1 to 9, with the even ones in bold. Spaces at the edges
 * belong to the text: joined directly and without the space that ends piece 1, it would read
 * “Forspecialty medicines”.
 */
export const rxspecialty: PharmacyNoticeTexts = {
  allPharmacySearchesBanner1: 'These pharmacies fill everyday medicines. For ',
  allPharmacySearchesBanner2Bold: 'specialty medicines',
  allPharmacySearchesBanner3: ' and ',
  allPharmacySearchesBanner4Bold: 'home delivery,',
  allPharmacySearchesBanner5: 'go back to',
  allPharmacySearchesBanner6Bold: ' Pharmacies',
  allPharmacySearchesBanner7: 'and choose the kind that you need. To compare prices, open ',
  allPharmacySearchesBanner8Bold: 'My medicines',
  allPharmacySearchesBanner9: ' under My care.',
};

/**
 * Four pieces, read from V1 to V4; the two bold ones name the places to go to.
 */
export const findcareBanners: FindCareBannerTexts = {
  rxSearchesBannerPellarandORV1: 'To compare prices of medicines, go to',
  rxSearchesBannerPellarandORV2Bold: 'My care',
  rxSearchesBannerPellarandORV3: 'then',
  rxSearchesBannerPellarandORV4Bold: 'Your medicines and your plan.',
};

export const priceNotices: PriceNoticeTexts = {
  providerSearchDisclaimer1: 'These prices are estimates. What you pay depends on the care that you get.',
  providerSearchDisclaimer2: 'They count what you have paid toward your deductible so far.',
  providerSearchDisclaimer3: 'Doctors and hospitals may send their bills separately.',
};
