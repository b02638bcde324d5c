import type { ComponentType } from 'react';

const comingSoon = () => import('./ComingSoonRoute');

/** The route of a feature that isn't built yet, with the parameters it is given. It opens the page that says so. */
export const coming = <Params extends object = Record<never, never>>(): (() => Promise<{
  default: ComponentType<Params>;
}>) => comingSoon;
