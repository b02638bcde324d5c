/*
 * Renders one app header with the title `claims`, taking no props.
 */
import { AppHeader } from '@/components/AppHeader';

export default function ClaimsList() {
  return <AppHeader title="claims" />;
}
