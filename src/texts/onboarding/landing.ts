export interface LandingTexts {
  dashboardTitle: string;
  dasboardDesc: string;
}
