import { useState } from 'react';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';

interface ListSearchProps {
  /** What the list was searched for last. */
  searched: string;
  onSearch: (text: string) => void;
}

/** What is typed stays here until it is sent. */
export function ListSearch({ searched, onSearch }: ListSearchProps) {
  const [typed, setTyped] = useState(searched);
  return <SearchBarComponent value={typed} onChangeText={setTyped} onSearch={onSearch} />;
}
