import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { useLanguage } from '@/member/useLanguage';
import { settings } from '@/session/settings';
import { buildLocales } from '@/texts/locales';

/** Turns the sign-in to the other language, in words that its readers know. */
export function LanguageLink() {
  const dispatch = useDispatch();
  const spoken = useLanguage();
  const other = Object.values(buildLocales('languages', true)).find(({ value }) => value !== spoken);
  if (!other) return null;
  const { label, value: language } = other;
  return (
    <AppButton
      kind="smallLink"
      title={label}
      onPress={() => dispatch(settings.actions.changeStoredLanguage(language))}
    />
  );
}
