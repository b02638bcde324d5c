import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getPlanType } from '@/care/select/planType';
import { choiceCalls } from '@/care/slice/choiceCalls';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { LinkOutTerms } from '@/components/outside/LinkOutTerms';
import { SectionHeading } from '@/components/text/SectionHeading';
import { getCaregiverStatus, getOrvStatus } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import type { FooterLinks as Group } from '@/services/member/findCareChoices';
import { isPellar } from '@/themes/brand';
import { isFor, linkKeyOf } from './footerLink';

/** Pages of others that help to find care. */
export function FooterLinks() {
  const language = useLanguage().toUpperCase();
  const { answer } = useAnswer(myCareTeam, choiceCalls.getFooterLinks, { language });
  return (answer?.data ?? []).map(group => <LinkGroup key={group.title} {...group} />);
}

function LinkGroup({ title, data }: Group) {
  const texts = useTexts('careTeam');
  const visitor = {
    isCaregiver: useSelector(getCaregiverStatus),
    hasMedicare: useSelector(getOrvStatus),
    planType: useSelector(getPlanType),
    isPellar,
  };
  const report = useFindCareEvent();
  const [asked, ask] = useState('');
  const textOf = (key: string) => (Reflect.get(texts, key) ?? '') as string;

  const open = (address: string, type?: string) => {
    report('Main_Search_Landing', 'Footer_Link_Selection');
    if (type === 'link') NavigationService.open('findCare', { screen: address });
    else NavigationService.open('webView', { responseURL: address });
  };
  const links = (data ?? [])
    .filter(link => isFor(visitor, link))
    .map(link => ({ ...link, address: link.link || textOf(linkKeyOf(link, visitor)) }))
    .filter(({ address }) => address);
  if (!links.length) return null;
  return (
    <>
      <SectionHeading title={textOf(title) || title} />
      <RowCard>
        {links.map(({ id, type, hasTou, address }) => (
          <LinkRow
            key={id}
            title={textOf(id)}
            onPress={() => (hasTou ? ask(address) : open(address, type))}
          />
        ))}
      </RowCard>
      {asked ? <LinkOutTerms onAccept={() => open(asked)} onClose={() => ask('')} /> : null}
    </>
  );
}
