/** Who is on the plan with the member. */
export interface DependentTexts {
  dependentSubHeader: string;
}
