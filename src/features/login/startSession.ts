import type { Dispatch, Store } from '@reduxjs/toolkit';
import { NavigationService } from '@/navigation/NavigationService';
import { urlConfig } from '@/services/urlConfig';
import { login } from '@/session/login';
import { settings } from '@/session/settings';

/** Starts the session of the chosen contract and opens its first page. An error opens above the sign-in. */
export async function startSession(store: Store<object>, dispatch: Dispatch = store.dispatch) {
  await dispatch(settings.actions.initSession());
  const { loginNavigationRoute: route } = login.read(store.getState());
  if (!route) return;
  if (route.toLowerCase().includes('error')) NavigationService.navigate('defaultErrorMessage');
  else NavigationService.replaceWith(route, PARAMETERS[route]);
}

const PARAMETERS: Readonly<Record<string, object>> = {
  forceUpdate: { resetNav: true },
  webView: { responseURL: urlConfig.publicSiteURL },
};
