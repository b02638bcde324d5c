type Resource =
  | 'calveraDepartmentOfHealth'
  | 'americanBoardOfMedicalSpecialties'
  | 'mentalHealthSubstance'
  | 'compareMedicalCosts'
  | 'nationallyLabel'
  | 'vaskaDentalCarePrepaidPlan';

/** External pages that help to find care: their names and addresses. */
export type CareLinkTexts = Readonly<Record<Resource | `${Resource}Link`, string>> &
  /** Some pages differ for members with Medicare, and for people who act for a member. */
  Readonly<Partial<Record<`${Resource}MedicareLink` | `${Resource}DelegateLink`, string>>> & {
    /** Above the links. */
    readonly otherResources: string;
    readonly findADentist: string;
    readonly findADentistLink: string;
    /** The pharmacy that compares prices and delivers medicine. Empty for plans without one. */
    readonly primeHomeDeliveryLink: string;
    /** A page of the app. */
    readonly careTeamPage: string;
    /** The partner for virtual care, depending on whether it is part of the plan. */
    readonly zerozuzHeader: string;
    readonly zerozuzDesc: string;
    readonly zerozuzButtonText: string;
    readonly myVaskaZerozuz: string;
    readonly myVaskaZerozuzBtnText: string;
  };
