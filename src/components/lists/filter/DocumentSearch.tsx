import { sendEvent } from '@/services/analytics';
import { DropDownButton } from '../../form/DropDownButton';
import { SearchBarComponent, type SearchBarProps } from './SearchBarComponent';
import { useFilterWords } from './useFilterWords';

interface DocumentSearchProps extends Omit<SearchBarProps, 'end'> {
  /** The kinds of documents. The first one stands for all of them. */
  kinds: readonly { label: string; value: string }[];
  kind: string;
  onKind: (kind: string) => void;
}

/** Searches all documents, or those of one kind, for words. */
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
