import { Linking } from 'react-native';
import { openWebPage } from '@/components/outside/openWebPage';
import { deviceRecord } from '@/native/device/device';
import { sendEvent } from '@/services/analytics';
import type { DashboardLinks } from '@/texts/dashboardLinks';

/** The events to send, by the page that leads to the partner. */
const COUNTED = {
  landing: { action: 'careTeam', app: 'open zerozuz App', website: 'send user to zerozuz website' },
  results: {
    action: 'VMP provider search',
    app: 'navigate to zerozuz app',
    website: 'navigate to zerozuz website',
    nowhere: 'fail to navigate to zerozuz website',
  },
} as const;

type Links = Pick<DashboardLinks, 'zerozuzIosApp' | 'zerozuzAndroidApp' | 'zerozuzAppLink'>;

/**
 * Opens the partner for virtual care, where the member signs in: the partner's app if it is installed, otherwise the
 * website.
 */
export async function openPartner(from: keyof typeof COUNTED, links: Links) {
  const { action, ...labels }: { action: string; app: string; website: string; nowhere?: string } =
    COUNTED[from];
  const count = (label = '') => sendEvent('find care scenario', action, label);
  const app = deviceRecord.os === 'ios' ? links.zerozuzIosApp : links.zerozuzAndroidApp;
  if (app) {
    if (!(await Linking.canOpenURL(app).catch(() => false))) return;
    count(labels.app);
    await Linking.openURL(app).catch(() => {});
  } else if (links.zerozuzAppLink) {
    count(labels.website);
    openWebPage(links.zerozuzAppLink);
  } else if (labels.nowhere) count(labels.nowhere);
}
