import type { RoutePage } from '@/navigation/routeTable';

/** The page where a member confirms their email address. */
export const emailCheck = (value: string) =>
  ({
    name: 'emailAndMobileVerification',
    params: { data: { type: 'email', value, verified: false }, comingFrom: 'optInValueis' },
  }) satisfies RoutePage;
