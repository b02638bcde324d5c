import type { ComponentType } from 'react';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import type { TourSection } from '@/texts/onboarding/tour';
import type { getExploreMyPlanItems, StepOf } from '../events';
import { BenefitsServices } from './benefits/BenefitsServices';
import { OnlineServices } from './benefits/OnlineServices';
import { KeepInMind } from './care/KeepInMind';
import { OtherDoctors } from './care/OtherDoctors';
import { PcpProviders } from './care/PcpProviders';
import { UrgentCare } from './care/UrgentCare';
import type { TourPageProps } from './content';
import { CostOfCare } from './costs/CostOfCare';
import { DeductiblePlan } from './costs/DeductiblePlan';
import { InNetworkProviders } from './costs/InNetworkProviders';
import { CoverageAndPharmacy } from './medicines/CoverageAndPharmacy';
import { DrugCoveragePhases } from './medicines/DrugCoveragePhases';
import { DrugPrescription } from './medicines/DrugPrescription';
import { DrugTiers } from './medicines/DrugTiers';
import { PrescriptionDrugCoverage } from './medicines/PrescriptionDrugCoverage';
import { ExplorePlan } from './welcome/ExplorePlan';
import { PersonalVideo } from './welcome/PersonalVideo';

type TourStep = StepOf<typeof getExploreMyPlanItems>;

export interface TourPage {
  section: TourSection;
  /** The id of the page in the editors' content. */
  pageId: string;
  /** The steps to log when the page opens. The first one also determines where the member continues next time. */
  steps: readonly [TourStep, ...TourStep[]];
  /** The names for the page's screen views, with and without Medicare. */
  views: readonly [medicare: string, others: string];
  Content: ComponentType<TourPageProps>;
  /** Shown above everything else, even before that has loaded. */
  Notice?: ComponentType;
  /** The title for members without Medicare, if it isn't the editors' heading. */
  title?: 'onlineServiceTitle';
  /** The first part is the heading, whatever its name. */
  isFirstHeading?: boolean;
  /** The page shows what the member themselves pays in the plan's network. */
  isOwnCosts?: boolean;
  /** The page has only the editors' content. Without it, it is skipped. */
  isOnlyWords?: boolean;
  /** For members with Medicare, the lists have no icons. */
  hasPlainLists?: boolean;
}

const welcome: TourPage = {
  section: 'welcome',
  pageId: 'intro',
  steps: ['INTRO'],
  views: ['Unbox Plan (ORV) | Intro', 'Unbox Plan | Intro'],
  Content: ExplorePlan,
};

const VIDEO_VIEW = 'SSKY Video | Explore My Plan | Calvera Vaska';

/** Replaces the first page for members who have a personal video. */
const welcomeVideo: TourPage = {
  ...welcome,
  pageId: 'prescriptions_pg_personalized_video',
  views: [VIDEO_VIEW, VIDEO_VIEW],
  Content: PersonalVideo,
};

const opening: readonly TourPage[] = [
  {
    section: 'benefits',
    pageId: 'benefits_overview_pg_1',
    steps: ['BENEFITS'],
    views: ['Unbox Plan (ORV) | Benefits Overview', 'Unbox Plan | Benefits Overview'],
    Content: BenefitsServices,
    isOnlyWords: true,
    hasPlainLists: true,
  },
  {
    section: 'benefits',
    pageId: 'benefits_overview_pg_2_tips',
    steps: ['BENEFITS_STATIC'],
    views: ['Unbox Plan (ORV) | Doctor Connect', 'Unbox Plan | Doctor Connect'],
    title: 'onlineServiceTitle',
    Content: OnlineServices,
    isOnlyWords: true,
  },
  {
    section: 'costs',
    pageId: 'cost_pg_1_in_network_provider_costs',
    steps: ['COSTS_COPAY'],
    views: ['Unbox Plan (ORV) | Stay Covered', 'Unbox Plan | Cost Share'],
    Content: InNetworkProviders,
    isOwnCosts: true,
  },
  {
    section: 'costs',
    pageId: 'cost_pg_2_deductibles',
    steps: ['COSTS_DEDUCTIBLE'],
    views: ['Unbox Plan (ORV) | Cost Tool', 'Unbox Plan | Cost Share'],
    Content: CostOfCare,
    isOwnCosts: true,
  },
  {
    section: 'costs',
    pageId: 'cost_pg_3_tips',
    steps: ['COSTS_STATIC'],
    views: ['Unbox Plan (ORV) | Save More', 'Unbox Plan | Save Costs'],
    Content: DeductiblePlan,
    isOnlyWords: true,
  },
  {
    section: 'providers',
    pageId: 'providers_pg_1_pcp',
    steps: ['PROVIDERS_PCP', 'PROVIDERS_PCP_UPDATED'],
    views: ['Unbox Plan (ORV) | Manage Providers', 'Unbox Plan | Primary Care Physician'],
    Content: PcpProviders,
  },
  {
    section: 'providers',
    pageId: 'providers_pg_2_saved_providers',
    steps: ['PROVIDERS_OTHER_DOCTORS_COVERED'],
    views: ['Unbox Plan (ORV) | Other Doctors', 'Unbox Plan | Primary Care Physician'],
    Content: OtherDoctors,
  },
  {
    section: 'providers',
    pageId: 'providers_pg_3_urgent_care_vs_er',
    steps: ['PROVIDERS_URGENT_CARE'],
    views: ['Unbox Plan (ORV) | ER/Urgent Care', 'Unbox Plan | ER/Urgent Care'],
    Content: UrgentCare,
    Notice: EmergencyCard,
  },
  {
    section: 'providers',
    pageId: 'providers_pg_4_tips',
    steps: ['PROVIDERS_STATIC'],
    views: ['Unbox Plan (ORV) | Keep In Mind', 'Unbox Plan | Keep In Mind'],
    Content: KeepInMind,
    isOnlyWords: true,
  },
];

const medicines: readonly TourPage[] = [
  {
    section: 'prescriptions',
    pageId: 'prescriptions_pg_1_pharmacy_questions',
    steps: ['PRESCRIPTIONS_COVERAGE'],
    views: ['Unbox Plan (ORV) | Drug Coverage', 'Unbox Plan | Pharmacy Questions'],
    Content: CoverageAndPharmacy,
  },
  {
    section: 'prescriptions',
    pageId: 'prescriptions_pg_2_drug_tiers',
    steps: ['PRESCRIPTIONS_DRUGS'],
    views: ['Unbox Plan (ORV) | Drug Tiers', 'Unbox Plan | Drug Tiers'],
    Content: DrugTiers,
    isOnlyWords: true,
  },
];

/** Members with Medicare also see the payment phases, and the prices at each kind of pharmacy. */
const medicareMedicines: readonly TourPage[] = [
  {
    section: 'prescriptions',
    pageId: 'prescriptions_pg_1_phases_of_coverage',
    steps: ['PRESCRIPTIONS_DRUGS'],
    views: ['Unbox Plan (ORV) | Drug Coverage', ''],
    Content: DrugCoveragePhases,
    isFirstHeading: true,
    isOnlyWords: true,
  },
  {
    section: 'prescriptions',
    pageId: 'prescriptions_pg_2_drug_tiers',
    steps: ['PRESCRIPTIONS_DRUGS'],
    views: ['Unbox Plan (ORV) | Drug Tiers', ''],
    Content: PrescriptionDrugCoverage,
    isFirstHeading: true,
  },
];

const medicineTips: TourPage = {
  section: 'prescriptions',
  pageId: 'prescriptions_pg_3_tips',
  steps: ['PRESCRIPTIONS_STATIC'],
  views: ['Unbox Plan (ORV) | Know Your Prescription', 'Unbox Plan | Cost Share'],
  Content: DrugPrescription,
  isOnlyWords: true,
};

interface TourRules {
  isMedicare: boolean;
  hasPrescriptions: boolean;
  hasVideo: boolean;
}

/** The pages of the tour for this member, in order. The summary at the end isn't one of them. */
export const tourPages = ({ isMedicare, hasPrescriptions, hasVideo }: TourRules): readonly TourPage[] => [
  hasVideo ? welcomeVideo : welcome,
  ...opening,
  ...(hasPrescriptions ? [...(isMedicare ? medicareMedicines : medicines), medicineTips] : []),
];
