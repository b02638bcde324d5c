import { myCareTeam } from '@/care/state';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import type { Answered } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { isPellar } from '@/themes/brand';

const SPELLING = { link_type: 'medc button', ...(isPellar && { medc_platform: 'pellar' }) };

interface PharmacyLinksProps {
  title: string;
  text: string;
  page: string;
  links: readonly { title: string; event: string; address: string }[];
  /** Loads whose pages these are, if that matters, or says that this person may not open them. */
  start?: Pick<Answered<unknown>, 'state'> & Partial<Pick<Answered<unknown>, 'retry'>>;
  note?: string;
  /** The name of the back button in the log. */
  backEvent?: string;
}

/** Links to pharmacies that deliver medicines. The pages are external, so the member is told first. */
export function PharmacyLinks({
  title,
  text,
  page,
  links,
  start,
  note,
  backEvent = 'MODAL_BACK',
}: PharmacyLinksProps) {
  const { pop } = useModule();
  const language = useLanguage();
  const { noData } = useTexts('general');
  const trackPress = useTrackPress(myCareTeam.actions.postEventRequest);
  const { leave, terms } = useLeaveApp(openWebPage);
  const known = links.filter(({ address }) => address);
  const state = start && start.state !== 'shown' ? start.state : known.length ? 'shown' : 'empty';
  const eventOf = (subSubCapability: string) => ({
    capability: 'FIND_CARE',
    subCapability: page,
    subSubCapability,
    language,
  });
  const open = ({ title: name, event, address }: (typeof links)[number]) => {
    trackPress(eventOf(event), name, SPELLING);
    leave(address);
  };
  const goBack = () => {
    // Both pages use this name when the member leaves them.
    trackPress(eventOf(backEvent), '', { ...SPELLING, medc_page: 'PHARMACY_HOME_DELIVERY' });
    pop();
  };
  return (
    <>
      <AppHeader title="findCare" onBack={goBack} />
      <Screen>
        <AppText variant="title">{title}</AppText>
        <AppText>{text}</AppText>
        <PageState state={state} onRetry={start?.retry} message={state === 'empty' ? noData : undefined}>
          <RowCard>
            {known.map(link => (
              <LinkRow key={link.event} title={link.title} onPress={() => open(link)} />
            ))}
          </RowCard>
        </PageState>
        {note ? <AppText variant="note">{note}</AppText> : null}
        {terms}
      </Screen>
    </>
  );
}
