import { useEffect, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { observable } from '@/native/observable';
import { getSession } from '@/session/tokens';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import type { Drawing } from '@/themes/drawings';

interface AlertButton {
  title: string;
  onPress?: () => void;
  /** Draws the button as the way out. */
  cancels?: boolean;
}

export interface Alert {
  picture?: Drawing;
  title?: string;
  message?: string;
  /** One "OK" when left out. */
  buttons?: AlertButton[];
  /** False when the member has to choose a button. */
  dismissable?: boolean;
  onDismiss?: () => void;
  /** Takes the place of all open questions: what they ask no longer matters. */
  replacesAll?: boolean;
}

/** `session`: whoever signs out takes along what they were told. */
const alerts = observable<readonly (Alert & { id: number; session: number })[]>([]);
/** The page itself is the lowest. */
const hosts = observable<readonly object[]>([]);
let lastId = 0;

/**
 * Asks or tells the member something, from anywhere. A second alert waits until the first is answered. What it returns
 * takes the alert away: what it asks no longer matters.
 */
export function showAlert(alert: Alert) {
  lastId += 1;
  const id = lastId;
  alerts.change([...(alert.replacesAll ? [] : alerts.read()), { ...alert, id, session: getSession() }]);
  return () => closeAlert(id);
}

export const closeAlert = (closed: number) => alerts.change(alerts.read().filter(({ id }) => id !== closed));

/** Whether a dialog covers the page. */
export const isDialogOpen = () => hosts.read().length > 1;

/**
 * The alert that this host is to draw. Only the topmost host gets it: a phone shows no second window from below
 * an open one.
 */
export function useAlertToDraw() {
  const [host] = useState(() => ({}));
  useEffect(() => {
    hosts.change([...hosts.read(), host]);
    return () => hosts.change(hosts.read().filter(other => other !== host));
  }, [host]);
  const top = useSyncExternalStore(hosts.subscribe, () => hosts.read().at(-1));
  // A sign-out draws it anew.
  useSelector(whoIsSignedIn);
  const first = useSyncExternalStore(alerts.subscribe, () =>
    alerts.read().find(({ session }) => session === getSession()),
  );
  return top === host ? first : undefined;
}
