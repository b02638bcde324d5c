import { useSelector } from 'react-redux';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { getPlanType, isVdcPrepaidPlan } from '@/care/select/planType';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { getCaregiverStatus, getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import type { FooterLinks as Group } from '@/services/member/findCareChoices';
import { textByKey } from '@/texts/textByKey';
import { isPellar } from '@/themes/brand';
import { type LinkRules, linkRules } from './footerLink';

/** Links to external pages that help with finding care. */
export function FooterLinks({ rules = linkRules }: { rules?: LinkRules }) {
  const language = useLanguage().toUpperCase();
  const { answer } = useAnswer(myCareTeam, choiceCalls.getFooterLinks, { language }, { takesHeld: true });
  return (answer?.data ?? []).map(group => <LinkGroup key={group.title} rules={rules} {...group} />);
}

function LinkGroup({ rules, title, data }: Group & { rules: LinkRules }) {
  const texts = useTexts('careTeam');
  const visitor = {
    isCaregiver: useSelector(getCaregiverStatus),
    hasMedicare: useSelector(getOrvStatus),
    planType: useSelector(getPlanType),
    isPellar,
    isPrepaidDental: useSelector(isVdcPrepaidPlan),
  };
  const report = useFindCareEvent();
  const textOf = (key: string) => textByKey(texts, key);

  const open = (address: string, type = '') => {
    report('Main_Search_Landing', 'Footer_Link_Selection');
    if (type === 'link') NavigationService.navigate('findCare', { screen: address });
    else openWebPage(address);
  };
  const { leave, terms } = useLeaveApp(open);
  const links = (data ?? [])
    .filter(link => rules.isFor(visitor, link))
    .map(link => ({ ...link, address: link.link || textOf(rules.linkKeyOf(link, visitor)) }))
    .filter(({ address }) => address);
  if (!links.length) return null;
  return (
    <>
      <SectionHeading title={textOf(title) || title} />
      <RowCard>
        {links.map(link => (
          <LinkRow
            key={link.id}
            title={textOf(link.id)}
            onPress={() => (rules.hasTerms(link) ? leave(link.address) : open(link.address, link.type))}
          />
        ))}
      </RowCard>
      {terms}
    </>
  );
}
