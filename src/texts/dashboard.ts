/** The home. */
export interface DashboardTexts {
  hello: string;
  signOut: string;
}
