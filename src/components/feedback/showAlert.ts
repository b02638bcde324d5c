import { useEffect, useState, useSyncExternalStore } from 'react';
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

let alerts: readonly (Alert & { id: number })[] = [];
let lastId = 0;
let hosts: readonly object[] = [];
const listeners = new Set<() => void>();

function tell() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/**
 * Asks or tells the member something, from anywhere. A second alert waits until the first is answered. What it returns
 * takes the alert away: what it asks no longer matters.
 */
export function showAlert(alert: Alert) {
  lastId += 1;
  const id = lastId;
  alerts = [...(alert.replacesAll ? [] : alerts), { ...alert, id }];
  tell();
  return () => closeAlert(id);
}

export function closeAlert(closed: number) {
  alerts = alerts.filter(({ id }) => id !== closed);
  tell();
}

/** Whether a dialog covers the page. The page itself is the lowest host. */
export const isDialogOpen = () => hosts.length > 1;

/**
 * The alert that this host is to draw. Only the topmost host gets it: a phone shows no second window from below
 * an open one.
 */
export function useAlertToDraw() {
  const [host] = useState(() => ({}));
  useEffect(() => {
    hosts = [...hosts, host];
    tell();
    return () => {
      hosts = hosts.filter(other => other !== host);
      tell();
    };
  }, [host]);
  return useSyncExternalStore(subscribe, () => (hosts.at(-1) === host ? alerts[0] : undefined));
}
