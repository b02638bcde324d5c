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
  /** Called with the text when the member submits it, and with "" when they clear the field. */
  onSearch: (text: string) => void;
  /** The minimum length of a search. */
  shortest?: number;
  /** Called if the text is too short, for example to show an alert. */
  onTooShort?: (text: string) => void;
  /** Called instead of `onSearch('')`. */
  onClear?: () => void;
  placeholder?: string;
  /** At the end of the field: what to search in. */
  end?: ReactNode;
  /** Called when the field gets or loses the focus. */
  onFocusChange?: (isFocused: boolean) => void;
  /** The `id` of the `Suggestions` below the field, if it has any. */
  list?: string;
}

/** The search field of a list. For suggestions while typing, put `Suggestions` below it. */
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
      autoComplete="off"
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
