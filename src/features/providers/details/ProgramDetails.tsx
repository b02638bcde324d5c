/*
 * Shows a full page about a provider's programs, in groups, each with its programs in cards. The
 * record says which groups and programs there are and which parts they have, but the words come
 * from the `providerPrograms` texts, found by key. The page holds no state of its own: the
 * header's back button, its close button and the hardware back button all end in `onClose`, and
 * the caller then takes the page away.
 */
import X from 'lucide-react-native/icons/x';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useWords } from '@/components/text/useWords';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

interface ProgramDetailsProps {
  provider: ProviderDetailsRecord;
  onClose: () => void;
}

/** Explains what a provider's programs mean for patients. Replaces the provider's page until the member closes it. */
export function ProgramDetails({ provider, onClose }: ProgramDetailsProps) {
  const { programs } = useTexts('providerSearch');
  const texts = useTexts('providerPrograms');
  const words = useWords();
  // Joins a key and an ending into a text's name, so the key "abc" with "ProgramTitle" reads
  // `abcProgramTitle`. A name without a text gives an empty string instead of undefined.
  const textOf = (key: string | undefined, ending: string) => texts[`${key}${ending}`] ?? '';
  // Without this, the hardware button wouldn't call `onClose`, although this page is only a state
  // of the provider's page and not a screen of its own. True reports the press as handled, as in
  // React Native's `BackHandler`.
  useHardwareBack(() => {
    onClose();
    return true;
  }, true);
  // The title, description and subdescription in the record serve only as switches here. Their own
  // content is never shown, so a change of wording belongs in the texts.
  return (
    <>
      <AppHeader
        text={programs}
        onBack={onClose}
        action={{ icon: X, label: words.close, onPress: onClose }}
      />
      <Screen>
        <AppText variant="title">{provider.displayName ?? ''}</AppText>
        {provider.programDetails?.map(({ key: group, program }) => (
          <Card key={group}>
            <SectionHeading title={textOf(group, 'ProgramTitle')} />
            {program?.map(({ key, programTitle, programDescription, programSubDescription }) => (
              <Card key={key}>
                {programTitle ? <AppText variant="bodyBold">{textOf(key, 'ProgramTitle')}</AppText> : null}
                {programDescription ? <AppText>{textOf(key, 'ProgramDescription')}</AppText> : null}
                {programSubDescription ? (
                  <AppButton
                    kind="link"
                    title={textOf(key, 'ProgramSubDescription')}
                    onPress={() => openWebPage(textOf(key, 'Link'))}
                    style={{ alignSelf: 'flex-start' }}
                  />
                ) : null}
              </Card>
            ))}
          </Card>
        ))}
      </Screen>
    </>
  );
}
