import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { straight } from '@/format/plain';
import { suggestingField } from '@/native/input/suggestions';
import { colors } from '@/themes/colors';
import { IconButton } from '../../buttons/IconButton';
import { BarField } from '../../form/BarField';
import { Icon } from '../../text/Icon';
import { useFilterWords } from './useFilterWords';

export interface SearchBarProps {
  value: string;
  onChangeText: (text: string) => void;
  /** Told the text when the member sends it, and "" when they clear the field. */
  onSearch: (text: string) => void;
  /** Fewer letters than this are not searched for. */
  shortest?: number;
  /** What happens then, such as an alert. Left out, nothing does. */
  onTooShort?: (text: string) => void;
  /** Instead of a search for "". */
  onClear?: () => void;
  placeholder?: string;
  /** Stands at the end of the field: what it searches in. */
  end?: ReactNode;
  /** Told when the member goes to the field, and when they leave it. */
  onFocusChange?: (isFocused: boolean) => void;
  /** The `id` of the `Suggestions` under the field, for one that has some. */
  list?: string;
}

/** The field that searches a list. What may be meant by half a word stands under it, in `Suggestions`. */
export function SearchBarComponent(props: SearchBarProps) {
  const { value, onChangeText, onSearch, shortest = 1, onTooShort, onClear } = props;
  const { placeholder, end, onFocusChange, list } = props;
  const words = useFilterWords();
  const send = () => {
    Keyboard.dismiss();
    const wanted = straight(value).trim();
    if (wanted && wanted.length < shortest) onTooShort?.(wanted);
    else onSearch(wanted);
  };
  const clear = () => {
    onChangeText('');
    if (onClear) onClear();
    else onSearch('');
  };
  return (
    <BarField
      label={placeholder ?? words.search}
      start={<Icon of={Search} size={20} color={colors.iconSecondary} />}
      inputMode="search"
      returnKeyType="search"
      autoCorrect={false}
      value={value}
      onChangeText={onChangeText}
      onSubmitEditing={send}
      onFocusChange={onFocusChange}
      {...(list ? suggestingField(list) : null)}
    >
      {value ? <IconButton icon={X} size={18} label={words.clearSearch} onPress={clear} /> : null}
      {end}
    </BarField>
  );
}
