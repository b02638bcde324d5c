import { useState } from 'react';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';

interface ListSearchProps {
  /** What the list was searched for last. */
  searched: string;
  onSearch: (text: string) => void;
}

/** Stores the typed text until it is submitted. */
export function ListSearch({ searched, onSearch }: ListSearchProps) {
  const [typed, setTyped] = useState(searched);
  return <SearchBarComponent value={typed} onChangeText={setTyped} onSearch={onSearch} />;
}
