/*
 * Passes its parameters to FeatureModule with one layout, whose list view is imported when the
 * loader is called.
 */
import { FeatureModule } from '@/module/FeatureModule';
import type { AssessmentsParams } from './AssessmentsListView';

const layouts = { digital: { assessments: () => import('./AssessmentsListView') } };

export default function AssessmentsContainer(params: AssessmentsParams) {
  return <FeatureModule name="Assessments" layouts={layouts} layout="digital" params={{ ...params }} />;
}
