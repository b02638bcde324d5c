import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getRoute } from '@/services/platform';
import { DoctorPane } from './DoctorPane';
import { HealthPane } from './HealthPane';
import { SearchPane } from './SearchPane';
import { SpendingPane } from './SpendingPane';

/** The panes by the key of their tab. The older platform has no data for some of them. */
const PANES = new Map<string, { Pane: ComponentType; isDigital?: boolean }>([
  ['myHealth', { Pane: HealthPane }],
  ['careTeam', { Pane: DoctorPane }],
  ['coverage', { Pane: SpendingPane, isDigital: true }],
  ['findCare', { Pane: SearchPane, isDigital: true }],
]);

/** A preview of the most important content behind a tab of the older tab bar. */
export default function PreviewPane({ tab }: { tab: string }) {
  const route = useSelector(getRoute);
  const { Pane, isDigital } = PANES.get(tab) ?? {};
  if (!Pane || (isDigital && route !== 'digital')) return null;
  return (
    <View>
      <Pane />
    </View>
  );
}
