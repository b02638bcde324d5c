/*
 * Lists the medicines a member takes now, a few at a time, with a link to the cost tools. The
 * request lives in a separate hook because the launchpad includes it in the state of the whole
 * page and then passes the result back in as props. The prescriptions are first reduced to one
 * line each, then paged, then drawn as rows.
 */
import Pill from 'lucide-react-native/icons/pill';
import { View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { FactRow } from '@/components/cards/FactRow';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { Pager } from '@/components/lists/Pager';
import { usePages } from '@/components/lists/usePages';
import { PageState } from '@/components/page/PageState';
import { RecordingMark } from '@/components/text/RecordingMark';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { careLaunchpad } from '../state';
import { useCareLink } from '../useCareLink';
import { useCareTexts } from '../useCareTexts';

export const usePrescriptions = () => useAnswer(careLaunchpad, careLaunchpad.calls.getPrescriptions, {});

/** The member's current medicines. */
export function Medicines({ state, answer, retry }: ReturnType<typeof usePrescriptions>) {
  const texts = useCareTexts();
  const language = useLanguage();
  const openLink = useCareLink();
  // Keeps active prescriptions and takes just the first line item of each. One without items adds
  // nothing, and an item without a name is dropped, so of three active prescriptions, one of them
  // empty and one nameless, a single row remains.
  const taken = (answer ?? [])
    .filter(prescription => prescription?.active)
    .flatMap(({ lineItem }) => lineItem?.[0] ?? [])
    .filter(({ name }) => name);
  const { shown, ...pager } = usePages(taken, 3);
  // Prescriptions that are all marked inactive count as empty, too. Before an answer has come,
  // `every` isn't called and the section stays, so that it can show its progress or a retry.
  const isEmpty = listState(state, answer) === 'empty' || answer?.every(({ active }) => active === false);
  // Hidden if there are no medicines, or if the signed-in person may not see them.
  if (state === 'refused' || isEmpty) return null;
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading title={texts.medicinesTitle} />
      <PageState state={listState(state, answer, taken)} onRetry={retry}>
        <RecordingMark as="leftOut">
          <RowCard>
            {shown.map(({ name = '', dosage, refillDate }) => {
              // Without a date the row leaves out its refill note.
              const date = formatDate(refillDate, 'dayOfYear', { language });
              return (
                <FactRow
                  key={`${name} ${dosage}`}
                  icon={Pill}
                  title={[name, dosage].filter(Boolean).join(', ')}
                  note={date ? fill(texts.refillBy, { date }) : undefined}
                />
              );
            })}
          </RowCard>
        </RecordingMark>
        <Pager compact {...pager} />
        <AppButton
          kind="smallLink"
          startsLeft
          title={texts.costToolsLinkText}
          onPress={() => openLink(texts.costToolsLinkTextURL)}
        />
      </PageState>
    </View>
  );
}
