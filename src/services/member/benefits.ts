import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get } = operationsOf('member');

interface KeyedText {
  key: string;
  text: string;
}

/** A category of benefits, or a benefit in it, to any depth. */
export interface MemberBenefit {
  label?: KeyedText[];
  webMessage?: { text: string }[];
  toolTip?: { text: string }[];
  childBenefit?: MemberBenefit[];
  value?: { valueKeyText?: KeyedText[]; valueAmounts?: { value: string; valueType: string }[] }[];
  pdfPage?: boolean;
  isAdultDental?: boolean;
  /** False for pharmacy drugs, for example: members with Medicare keep paying for them after the maximum is reached. */
  countsTowardMaximum?: boolean;
}

type YesOrNo = 'Yes' | 'No';

/** What the plan includes. The two kinds of flags write "true" differently. */
export interface PlanInfo {
  integratedPediatricVisionIndicator?: YesOrNo;
  integratedAdultVisionIndicator?: YesOrNo;
  integratedPediatricDentalIndicator?: YesOrNo;
  integratedAdultDentalIndicator?: YesOrNo;
  integratedPediatricVisionIndicatorNotU?: 'Y' | 'N';
  integratedPediatricVisionIndicatorWithU?: 'Y' | 'N';
  healthDEDINN?: string;
  healthOOPINN?: string;
}

/** A plan document. Its link ends where the year must be added. */
export interface BenefitDocument {
  /** Identifies the document: a key of the benefits texts. */
  subHeader: string;
  link: string;
  subSubCapability: string;
}

export interface Benefits {
  memberBenefit: MemberBenefit[];
  planInfo?: PlanInfo;
  integratedVisionBenefitDocuments?: BenefitDocument[];
  integratedDentalBenefitDocuments?: BenefitDocument[];
}

/** A page that members of this plan often open from their benefits: a web page, or a key of the menus. */
export interface PopularLink {
  key: string;
  link?: string;
  type?: string;
}

interface BenefitsInit {
  popularSection?: PopularLink[];
}

/** A person covered by the contract. */
export interface Relationship {
  firstName: string;
  lastName: string;
  relationship: string;
  personNo: string;
  dob?: string;
  isUnder18?: boolean;
  phiInd?: string;
  relPartyId?: string;
  relCipId?: string;
}

export interface RelationshipList {
  relationships: Relationship[];
  rules: { displayDEDIndv?: boolean; displayFamilyTab?: boolean };
}

export interface BenefitSuggestion {
  headerKey: string;
  categoryKey: string;
  categoryValue: string;
}

export interface CoveragePeriod {
  effectiveDate: string;
  expirationDate: string;
}

/** Some responses are -1 if there is nothing to report. */
type OrNone<Body> = Body | -1;

export const benefitOperations = {
  /** For one contract, or for all of them if there is no id. */
  getBenefits: get<string | undefined, Envelope<Benefits>>(
    '/benefits/memberBenefits?{tx}[&contractId={contractId}]',
  ),
  getBenefitsInit: get<void, Envelope<BenefitsInit>>('/benefits/init?{tx}'),
  getBenefitsInitForRelationshipList: get<void, Envelope<RelationshipList>>('/benefits/relationships?{tx}'),
  getCoveragePeriod: get<void, OrNone<Envelope<CoveragePeriod>>>('/benefits/coveragePeriod?{tx}'),
  getKeywordSearch: get<string, OrNone<Envelope<{ suggestions: BenefitSuggestion[] }>>>(
    '/benefits/keywordSearch?{tx}',
    // Encoded like a form, with "+" between the words.
    { keyword: words => words },
  ),
  getDentalInit: get<void, Envelope<unknown>>('/benefits/dentalInit?{tx}'),
  getDentalCoverage: get<void, Envelope<{ linkUrl: string }[]>>('/benefits/dentalCoverage?{tx}'),
} satisfies Record<string, Operation>;
