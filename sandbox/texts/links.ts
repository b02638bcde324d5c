/*
 * Keeps the addresses that the pages open, in one object per page or topic, so that texts in
 * different languages can share them. Most values are fixed strings. The exceptions are the
 * discounts page, which comes from the brand module, two phone numbers from phones, and the paper
 * forms, which formsAt builds for each language. Some objects are spread straight into text
 * objects, so their keys are also the field names there. Everything is worked out when the module
 * loads, and nothing here changes afterwards.
 */
import type { DashboardLinks } from '../../src/texts/dashboardLinks';
import { phones } from '../../src/texts/phones';
import { discountsPage } from '../members/brandOf';

/** Links that are the same in all languages. */
export const dashboardLinks: DashboardLinks = {
  zeruzozAppleScheme: 'zerozuz://',
  zeruzozAndroidScheme: 'zerozuz://',
  zerozuzIosApp: 'https://example.com/zerozuz/ios',
  zerozuzAndroidApp: 'https://example.com/zerozuz/android',
  zerozuzAppLink: 'https://example.com/zerozuz',
  ubypBeginAssessmentLink: 'https://example.com/health-survey',
  ubypRegisterLink: 'https://example.com/register',
};

/** Pages about rewards, by the plan and its partners. */
export const rewardsPages = {
  inActiveRewardsButtonOneLink: 'https://example.com/how-rewards-work',
  yourRewardsCardOneButtonLink: `${discountsPage}/offers`,
  yourRewardsCardTwoButtonLink: 'https://example.com/activities-near-you',
  yourRewardsCardThreeButtonLink: 'https://example.com/onlife',
  yourRewardsCardThreeButtonNewLink: 'https://example.com/onlife/well-being',
  rideButtonLink: 'https://example.com/rides',
  touButtonLink: 'https://example.com/rewards-terms',
};

/**
 * Spread into the Spanish rewardsMonths, so walkingInfoLink has to keep the name that
 * RewardsMonthsTexts expects.
 */
export const walkingPage = { walkingInfoLink: 'https://example.com/ardevo/how-it-works' };
/**
 * Spread into the Spanish carePrograms ahead of its texts. Both keys must stay unlike the text
 * keys there, or the text would replace the address.
 */
export const careProgramPages = {
  rewardsLinkout: 'https://example.com/care-programs',
  programsLinkout: 'https://example.com/staying-well',
};
/**
 * Spread into the Spanish redemption. It is separate from walkingPage so that a text object
 * receives just the link that belongs to its page.
 */
export const giftCardPage = { visitWexHealthLink: 'https://example.com/wex/gift-card' };

/**
 * These terms are a different page from touButtonLink in rewardsPages, so a new address for one
 * doesn't update the other.
 */
export const healthyPages = {
  healthyProgramLink: 'https://example.com/healthy-rewards',
  healthyTermsLink: 'https://example.com/healthy-rewards-terms',
  healthyRightsLink: 'https://example.com/your-rights',
};

/**
 * The place is put directly in front of the file name, so it has to end in a slash. With a place
 * ending in "es/" the dental form is found at "es/dental-claim-form.pdf"; without the slash the
 * name would run on as "esdental-claim-form.pdf". The file names are the same for both languages,
 * so a form that is added here needs a file in both places.
 */
const formsAt = (place: string) => ({
  claims: {
    submitAClaimUrl: `${place}claim-form-ppo.pdf`,
    submitAClaimUrlHMO: `${place}claim-form.pdf`,
  },
  appeals: {
    fileAnAppealUrl: `${place}appeal-form-ppo.pdf`,
    nonHMOfileAnAppealUrl: `${place}appeal-form.pdf`,
  },
  dentalClaimFormLink: `${place}dental-claim-form.pdf`,
});

/** The plan's paper forms. */
export const forms = { en: formsAt('https://example.com/'), es: formsAt('https://example.com/es/') };

/** Documents about what the plan covers. */
export const benefitPapers = {
  downloadOverviewPrintLink: 'https://example.com/benefits-overview.pdf',
  medSuppBenefitsPlanLink: 'https://example.com/supplement-plan.pdf',
  visionPdfLink: 'https://example.com/vision-care.pdf',
  hearingPdfLink: 'https://example.com/hearing-aids.pdf',
  dentalPdfLink: 'https://example.com/dental-care.pdf',
};

/**
 * The entries of deliveryLinks have no names, so their position alone tells them apart: finding a
 * pharmacy, medicine by mail, specialty pharmacies. Keep that order or change the code that reads
 * it as well. Two addresses are written a second time in careAddresses: dentistLink matches
 * findADentistLink, and priceCheckLink matches primeHomeDeliveryLink. A move of either page means
 * two edits.
 */
export const educationLinks = {
  dental: {
    CDTDisclaimerCTA2025Link: 'https://example.com/dental-exclusions.pdf',
    dentalPlansMedicare: 'https://example.com/medicare-dental-exclusions.pdf',
    dentistLink: 'https://example.com/find-a-dentist',
  },
  pharmacy: {
    drugListLink: 'https://example.com/covered-medicines.pdf',
    prescriptionsLink: 'https://example.com/my-prescriptions',
    questionsLink: 'https://example.com/medicine-questions',
    helpLink: 'https://example.com/help-with-medicines',
    priceCheckLink: 'https://example.com/medicine-prices',
    refillsLink: 'https://example.com/refills',
    deliveryLinks: [
      'https://example.com/find-a-pharmacy',
      'https://example.com/medicine-by-mail',
      'https://example.com/specialty-pharmacies',
    ],
  },
};

/** Other organisations' pages that help to find care. */
export const careAddresses = {
  calveraDepartmentOfHealthLink: 'https://example.com/department-of-health',
  calveraDepartmentOfHealthMedicareLink: 'https://example.com/medicare/department-of-health',
  calveraDepartmentOfHealthDelegateLink: 'https://example.com/caregivers/department-of-health',
  americanBoardOfMedicalSpecialtiesLink: 'https://example.com/board-certification',
  americanBoardOfMedicalSpecialtiesMedicareLink: 'https://example.com/medicare/board-certification',
  americanBoardOfMedicalSpecialtiesDelegateLink: 'https://example.com/caregivers/board-certification',
  mentalHealthSubstanceLink: 'https://example.com/mental-health',
  mentalHealthSubstanceMedicareLink: 'https://example.com/medicare/mental-health',
  compareMedicalCostsLink: 'https://example.com/compare-costs',
  compareMedicalCostsMedicareLink: 'https://example.com/medicare/compare-costs',
  nationallyLabelLink: 'https://example.com/doctors-in-other-states',
  vaskaDentalCarePrepaidPlanLink: 'https://example.com/prepaid-dental-plan',
  findADentistLink: 'https://example.com/find-a-dentist',
  primeHomeDeliveryLink: 'https://example.com/medicine-prices',
};

/**
 * The endings of the keys choose between versions of a page. Orv leads to the Medicare version.
 * For the special pharmacies, MemLinkCV leads to the general page and DelLinkCV to the one for
 * caregivers, while the third key of each set has a path of its own. A new special pharmacy
 * therefore needs three entries.
 */
export const pharmacyAddresses = {
  pharmacyResourcesLink: 'https://example.com/medicines',
  pharmacyResourcesLinkOrv: 'https://example.com/medicare/medicines',
  homeDeliveryLink: 'https://example.com/medicines-by-mail',
  homeDeliveryLinkOrv: 'https://example.com/medicare/medicines-by-mail',
  rxMatSpecialtyCVSSpecialtyHemophiliaLinkPellar: 'https://example.com/pellar/hemophilia-pharmacy',
  rxMatSpecialtyCVSSpecialtyHemophiliaMemLinkCV: 'https://example.com/hemophilia-pharmacy',
  rxMatSpecialtyCVSSpecialtyHemophiliaDelLinkCV: 'https://example.com/caregivers/hemophilia-pharmacy',
  rxMatSpecialtyCVSCaremarkLinkPellar: 'https://example.com/pellar/special-pharmacy',
  rxMatSpecialtyCVSCaremarkMemLinkCV: 'https://example.com/special-pharmacy',
  rxMatSpecialtyCVSCaremarkDelLinkCV: 'https://example.com/caregivers/special-pharmacy',
  rxMatSpecialtyLine12GenoaHealthCareLinkPellar: 'https://example.com/pellar/mental-health-pharmacy',
  rxMatSpecialtyLine12GenoaHealthCareMemLinkCV: 'https://example.com/mental-health-pharmacy',
  rxMatSpecialtyLine12GenoaHealthCareDelLinkCV: 'https://example.com/caregivers/mental-health-pharmacy',
};

/**
 * billingSupportPhone is a phone number among web addresses, so it has to be dialled and can't be
 * opened as a page. It follows the number of member services in phones.
 */
export const paymentLinks = {
  paymentLocationsLink: 'https://example.com/places-to-pay',
  billingSupportPhone: phones.memberServices.number,
  pensionPremiumsLink: 'https://example.com/premiums-and-social-security',
};

/** For people who are looking for a plan. */
export const planPages = {
  medicaidLink: 'https://example.com/medicaid',
  lookingForPlanButtonOneLink: 'https://example.com/plans',
  lookingForPlanButtonTwoLink: 'https://example.com/find-an-agent',
};

/** Links from the health center. */
export const carePages = {
  viewMyProgramsURL: 'https://example.com/my-programs',
  journeyArticleCardLinkOne: 'https://example.com/care-centers',
  journeyArticleCardLinkOneORV: 'https://example.com/care-centers-medicare',
  journeyArticleCardLinkThree: 'https://example.com/mequilibrium',
  journeyArticleCardLinkThreeZerozuz: 'https://example.com/mequilibrium/zerozuz',
  costToolsLinkTextURL: 'https://example.com/pharmacy/medicine-costs',
};

/**
 * Several keys are variants of another with an ending added, such as Completed, which leads to the
 * results of the health assessment and not to its start. The discounts page is used here as it is,
 * while rewardsPages adds "/offers" to it, so a change in the brand module moves both links.
 */
export const wellnessPages = {
  sectionOneCardButtonTextURL: 'https://example.com/health-assessment',
  sectionOneCardButtonTextURLCompleted: 'https://example.com/health-assessment/results',
  pointWeightURL: 'https://example.com/healthy-weight',
  pointFoodURL: 'https://example.com/eating-and-moving',
  sectionThreeFirstButtonTextURL: 'https://example.com/tracker/connect',
  sectionThreeSecondButtonTextURL: 'https://example.com/tracker',
  sectionFourFirstProgramLinkTextURL: 'https://example.com/wellness-courses',
  sectionFourSecondProgramLinkTextURL: 'https://example.com/gyms',
  sectionFourSecondProgramLinkTextURLM: 'https://example.com/silver-sneakers',
  guidelinesLinkout: 'https://example.com/pellar/what-check-ups-earn',
  sectionFourThreeProgramLinkTextURL: discountsPage,
  sectionFourThreeProgramLinkTextURLP: 'https://example.com/mequilibrium',
  sectionFourLinkTextURL: 'https://example.com/wellness-programs',
  newsLinkURL: 'https://example.com/news/walking',
};

/**
 * heroTarget is the counselors' phone number, not a page. Some keys are also in wellnessPages:
 * sectionThreeSecondButtonTextURL leads to the tracker's mood page here and to its main page
 * there. Don't spread both objects into one, because the later one would win.
 */
export const conditionPages = {
  heroTarget: phones.counselors.number,
  lucetURL: 'https://example.com/lucet',
  sectionThreeFirstButtonTextURL: 'https://example.com/tracker/connect',
  sectionThreeSecondButtonTextURL: 'https://example.com/tracker/mood',
  sectionFiveButtonURL: 'https://example.com/addiction-education',
  sectionEightSecondArticleLinkURL: 'https://example.com/onlife/sleep',
};
