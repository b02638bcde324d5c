import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

export default function TaxStatementsContainer() {
  return (
    <FeatureHost
      name="Documents"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'digital'}
      screen="taxStatements"
    />
  );
}
