import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { text } from '@/themes/text';
import { IconButton } from '../../buttons/IconButton';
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
}

export function SearchBarComponent(props: SearchBarProps) {
  const { value, onChangeText, onSearch, shortest = 1, onTooShort, onClear, placeholder, end } = props;
  const words = useFilterWords();
  const [isFocused, setFocused] = useState(false);
  const label = placeholder ?? words.search;

  const focus = (isNow: boolean) => {
    setFocused(isNow);
    props.onFocusChange?.(isNow);
  };
  const send = () => {
    Keyboard.dismiss();
    const wanted = value.trim();
    if (wanted && wanted.length < shortest) onTooShort?.(wanted);
    else onSearch(wanted);
  };
  const clear = () => {
    onChangeText('');
    if (onClear) onClear();
    else onSearch('');
  };
  return (
    <View style={[styles.bar, isFocused && styles.focused]}>
      <Icon of={Search} size={20} color={colors.iconSecondary} />
      <TextInput
        aria-label={label}
        placeholder={label}
        placeholderTextColor={colors.labelSecondary}
        inputMode="search"
        returnKeyType="search"
        autoCorrect={false}
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={send}
        onFocus={() => focus(true)}
        onBlur={() => focus(false)}
        style={[text.body, styles.value]}
      />
      {value ? <IconButton icon={X} size={18} label={words.clearSearch} onPress={clear} /> : null}
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 12,
    borderWidth: 1,
    borderColor: colors.formInputBorderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  /** The ring goes around the whole bar, which doesn't grow by it. */
  focused: {
    borderColor: colors.hyperlinkPrimary,
    outlineStyle: 'solid',
    outlineWidth: 1,
    outlineColor: colors.hyperlinkPrimary,
  },
  value: {
    flex: 1,
    minWidth: 0,
    minHeight: touchSize,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
