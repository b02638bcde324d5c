import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import type { Press } from '../../buttons/usePress';
import { Chip } from './Chip';
import { useFilterWords } from './useFilterWords';

interface FilterButtonProps {
  title?: string;
  onPress: Press;
}

/** Opens a `Filter`. Goes first in the row of `Chips`. */
export function FilterButton({ title, onPress }: FilterButtonProps) {
  const words = useFilterWords();
  return <Chip icon={SlidersHorizontal} title={title ?? words.filterAndSort} onPress={onPress} />;
}
