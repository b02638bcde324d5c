/*
 * Merges four groups of texts, the dashboard links and a greeting into one flat object; for equal
 * keys, the later one wins.
 */
import type { DashboardTexts } from '../../../src/texts/dashboard';
import { dashboardLinks } from '../links';
import { careCards } from './careCards';
import { destinations } from './destinations';
import { home } from './home';
import { olderHomes } from './olderHomes';

export const dashboard: DashboardTexts = {
  ...dashboardLinks,
  ...destinations,
  ...careCards,
  ...home,
  ...olderHomes,
  hello: 'Hello',
};
