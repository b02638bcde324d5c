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
  /** The page of the editors' content. */
  pageId: string;
  /** What is recorded when it opens. The first of them is also where the member goes on next time. */
  steps: readonly [TourStep, ...TourStep[]];
  /** How the statistics know the page: with Medicare, and without. */
  views: readonly [medicare: string, others: string];
  Content: ComponentType<TourPageProps>;
  /** Stands above all else, also before the rest has come. */
  Notice?: ComponentType;
  /** What it is called for members without Medicare. Others read the editors' heading. */
  title?: 'onlineServiceTitle';
  /** It tells what the member themselves pays with doctors of the plan's network. */
  isOwnCosts?: boolean;
  /** Without the editors' words there is nothing on it, and it is passed over. */
  isOnlyWords?: boolean;
  /** Members with Medicare get its lists without icons. */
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

/** In its place for members who have a film of their own. */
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

/** Members with Medicare learn in which order they and the plan pay, and what each kind of pharmacy takes. */
const medicareMedicines: readonly TourPage[] = [
  {
    section: 'prescriptions',
    pageId: 'prescriptions_pg_1_phases_of_coverage',
    steps: ['PRESCRIPTIONS_DRUGS'],
    views: ['Unbox Plan (ORV) | Drug Coverage', ''],
    Content: DrugCoveragePhases,
    isOnlyWords: true,
  },
  {
    section: 'prescriptions',
    pageId: 'prescriptions_pg_2_drug_tiers',
    steps: ['PRESCRIPTIONS_DRUGS'],
    views: ['Unbox Plan (ORV) | Drug Tiers', ''],
    Content: PrescriptionDrugCoverage,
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

/** The pages of the tour that a member sees, in their order. What ends it is no page of its own. */
export const tourPages = ({ isMedicare, hasPrescriptions, hasVideo }: TourRules): readonly TourPage[] => [
  hasVideo ? welcomeVideo : welcome,
  ...opening,
  ...(hasPrescriptions ? [...(isMedicare ? medicareMedicines : medicines), medicineTips] : []),
];
