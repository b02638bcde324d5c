/*
 * Merges four groups of Spanish texts and links into one flat object; on a shared key the later
 * spread wins, and `hello` beats them all.
 */
import type { DashboardTexts } from '../../../src/texts/dashboard';
import { dashboardLinks } from '../links';
import { careCards } from './careCards';
import { destinations } from './destinations';
import { home } from './home';

export const dashboard: DashboardTexts = {
  ...dashboardLinks,
  ...destinations,
  ...careCards,
  ...home,
  hello: 'Hola',
};
