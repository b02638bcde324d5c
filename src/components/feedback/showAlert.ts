import { useEffect, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { observable } from '@/native/observable';
import { getSession } from '@/session/tokens';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import type { Drawing } from '@/themes/drawings';

interface AlertButton {
  title: string;
  onPress?: () => void;
  /** Draws the button as the one that cancels. */
  cancels?: boolean;
}

export interface Alert {
  picture?: Drawing;
  title?: string;
  message?: string;
  /** A single "OK" by default. */
  buttons?: AlertButton[];
  /** False if the member has to choose a button. `byKey`: only Escape or the phone's back button dismisses it. */
  dismissable?: boolean | 'byKey';
  onDismiss?: () => void;
  /** Removes all other open alerts, because they no longer matter. */
  replacesAll?: boolean;
  /** Covers the others until it is answered. */
  comesFirst?: boolean;
}

/** `session`: a sign-out removes the member's alerts. */
const alerts = observable<readonly (Alert & { id: number; session: number })[]>([]);
/** The page itself is the first one. */
const hosts = observable<readonly object[]>([]);
let lastId = 0;

/**
 * Asks or tells the member something, from anywhere. A second alert waits until the first one is answered.
 * Call the returned function to remove an alert that no longer matters. It tells whether nobody had answered yet.
 */
export function showAlert(alert: Alert) {
  lastId += 1;
  const id = lastId;
  const added = { ...alert, id, session: getSession() };
  const others = alert.replacesAll ? [] : alerts.read();
  alerts.change(alert.comesFirst ? [added, ...others] : [...others, added]);
  return () => closeAlert(id);
}

export function closeAlert(closed: number) {
  const isOpen = alerts.read().some(({ id }) => id === closed);
  alerts.change(alerts.read().filter(({ id }) => id !== closed));
  return isOpen;
}

const openAlert = () => alerts.read().find(({ session }) => session === getSession());

/** For dialogs that open by themselves: they wait until no alert is open. */
export const useIsAlertOpen = () => useSyncExternalStore(alerts.subscribe, openAlert) !== undefined;

/** Whether a dialog covers the page. */
export const isDialogOpen = () => hosts.read().length > 1;

/**
 * The alert that this host should draw. Only the topmost host gets it, because a phone can't open a window
 * from below another.
 */
export function useAlertToDraw() {
  const [host] = useState(() => ({}));
  useEffect(() => {
    hosts.change([...hosts.read(), host]);
    return () => hosts.change(hosts.read().filter(other => other !== host));
  }, [host]);
  const top = useSyncExternalStore(hosts.subscribe, () => hosts.read().at(-1));
  // Redraws after a sign-out.
  useSelector(whoIsSignedIn);
  const first = useSyncExternalStore(alerts.subscribe, openAlert);
  // When the page is first drawn, no host has reported yet.
  return (top ?? host) === host ? first : undefined;
}
