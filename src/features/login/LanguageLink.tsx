import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useLanguage } from '@/member/useLanguage';
import { spokenIn } from '@/native/speech/spokenIn';
import { getLanguageOfSignIn, settings } from '@/session/settings';
import { buildLocales } from '@/texts/locales';

const { changeStoredLanguage, contentManagementRequest } = settings.actions;

/** Switches the sign-in page to the other language. The label is in that language. */
export function LanguageLink() {
  const dispatch = useDispatch();
  const spoken = useLanguage();
  const wanted = useSelector(getLanguageOfSignIn);
  const isNew = useSelector((root: object) => {
    const { contentSuccess, contentError } = settings.read(root);
    return !contentSuccess && !contentError;
  });
  const other = Object.values(buildLocales('languages', true)).find(({ value }) => value !== spoken);
  // Hidden while the language is about to change automatically, because the label would change as the member presses
  // it.
  if (!other || (isNew && wanted !== spoken)) return null;
  const { label, value: language } = other;
  // If a language has already been chosen but its texts failed to load, loads them again.
  const turn = () =>
    dispatch(wanted === language ? contentManagementRequest({ language }) : changeStoredLanguage(language));
  return <AppButton kind="smallLink" title={label} language={language} onPress={turn} />;
}

/** Says that the texts in the chosen language couldn't be loaded. */
export function LanguageNotice() {
  const spoken = useLanguage();
  const wanted = useSelector(getLanguageOfSignIn);
  const hasFailed = useSelector((root: object) => Boolean(settings.read(root).contentError));
  if (!hasFailed || wanted === spoken) return null;
  return (
    <View {...spokenIn(wanted)}>
      <MessageBanner level="error">{buildLocales('notLoaded')[wanted]}</MessageBanner>
    </View>
  );
}
