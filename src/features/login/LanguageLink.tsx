import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useLanguage } from '@/member/useLanguage';
import { spokenIn } from '@/native/speech/spokenIn';
import { getLanguageOfSignIn, settings } from '@/session/settings';
import { buildLocales } from '@/texts/locales';

const { changeStoredLanguage, contentManagementRequest } = settings.actions;

/** Turns the sign-in to the other language, in words that its readers know. */
export function LanguageLink() {
  const dispatch = useDispatch();
  const spoken = useLanguage();
  const wanted = useSelector(getLanguageOfSignIn);
  const isNew = useSelector((root: object) => {
    const { contentSuccess, contentError } = settings.read(root);
    return !contentSuccess && !contentError;
  });
  const other = Object.values(buildLocales('languages', true)).find(({ value }) => value !== spoken);
  // Who reaches for their language just as it comes by itself would press the other one.
  if (!other || (isNew && wanted !== spoken)) return null;
  const { label, value: language } = other;
  // One whose texts didn't come is chosen already.
  const turn = () =>
    dispatch(wanted === language ? contentManagementRequest({ language }) : changeStoredLanguage(language));
  return <AppButton kind="smallLink" title={label} language={language} onPress={turn} />;
}

/** Says that the texts of the chosen language didn't come. */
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
