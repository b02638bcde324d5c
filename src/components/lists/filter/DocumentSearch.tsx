import { sendEvent } from '@/services/analytics';
import { DropDownButton } from '../../form/DropDownButton';
import { SearchBarComponent, type SearchBarProps } from './SearchBarComponent';
import { useFilterWords } from './useFilterWords';

interface DocumentSearchProps extends Omit<SearchBarProps, 'end'> {
  /** What documents there are, the one for all of them first. */
  kinds: readonly { label: string; value: string }[];
  kind: string;
  onKind: (kind: string) => void;
}

/** Looks for a document by its words, among all of them or those of one kind. */
export function DocumentSearch({ kinds, kind, onKind, ...search }: DocumentSearchProps) {
  const { documentKind } = useFilterWords();
  return (
    <SearchBarComponent
      {...search}
      end={
        <DropDownButton
          face="inset"
          title={documentKind}
          entries={kinds}
          selected={kind}
          onSelect={({ value }) => {
            sendEvent('benefits detail scenario', 'documents & forms', 'update documents & forms');
            onKind(value);
          }}
        />
      }
    />
  );
}
