import type { Store } from 'redux';
import { getLanguageContent } from '@/member/texts';
import { deviceRecord } from '@/native/device/device';
import { openApp } from '@/native/device/openApp';
import { sendEvent } from '@/services/analytics';
import { settings } from '@/session/settings';
import { ask } from '@/slices/flowMiddleware';

/** Opens the partner's app for virtual care. A token from the plan signs the member in there. */
export async function openPartnerApp(store: Pick<Store<object>, 'dispatch' | 'getState'>) {
  const { getState } = store;
  const language = settings.read(getState()).languagePreference;
  const outcome = await ask(store, settings.actions.zerozuzJwtRequest({ language }));
  if (outcome.ended === 'void') return;

  const token = outcome.ended === 'succeeded' ? settings.read(getState()).jwtSuccess?.data?.data?.jwt : '';
  const { dashboard } = getLanguageContent(getState());
  const isApple = deviceRecord.os === 'ios';
  const address = isApple ? `${dashboard.zeruzozAppleScheme}login/` : dashboard.zeruzozAndroidScheme;
  const stores: Partial<Record<string, string>> = {
    ios: dashboard.zerozuzIosApp,
    android: dashboard.zerozuzAndroidApp,
  };
  // Browsers don't reveal the kind of phone, so they open the partner's page, which links to both stores.
  const shop = stores[deviceRecord.os] || dashboard.zerozuzAppLink;
  const opened = await openApp(address + encodeURIComponent(token ?? ''), shop);
  sendEvent('find care scenario', 'careTeam', `open zerozuz App${opened === 'store' ? ' Store' : ''}`);
}
