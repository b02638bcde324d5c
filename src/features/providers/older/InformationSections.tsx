/*
 * Lays out everything known about a provider as one column of sections, from reviews and office
 * hours to plans and a short rating form. The provider record feeds the sections, and the layout
 * name from `useModule` decides which of two variants appears. The whole rating answer goes to
 * `ReviewsTab`, which handles loading and retrying, while the form at the end gets just the
 * summary, which may be null.
 */
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { Associations } from '../details/Associations';
import { Credentials } from '../details/Credentials';
import { Facts } from '../details/Facts';
import { OfficeHours } from '../details/OfficeHours';
import { Plans } from '../details/Plans';
import type { ProviderFactsShown } from '../details/ProviderPage';
import { ReviewsTab } from '../details/ReviewsTab';
import { SpecialtyServices } from '../details/SpecialtyServices';
import { Section } from '../Section';
import { InlineRating } from './InlineRating';

/** The differences between the older generations. */
const SHOWS_ACCREDITATIONS: Readonly<Record<string, boolean>> = { navreimagined: true };

/** All facts about a provider in collapsible sections. */
export function InformationSections({ provider, rating, onPrograms }: ProviderFactsShown) {
  const texts = useTexts('providerSearch');
  const { layout } = useModule();
  const isLooking = useSelector(mayOnlyLook);
  // The accepted plans start open only where the window is wider than it is high.
  const { width, height } = useWindowDimensions();
  // Switches two sections at once. If true, the accreditations stay and the image quality facts
  // are left out; if false, it's the other way round. The accreditations are removed from a copy,
  // so the shared record stays unchanged. Layouts that aren't in the table count as false.
  const hasAccreditations = SHOWS_ACCREDITATIONS[layout] ?? false;
  const { programList } = provider;
  // The first address is skipped, and so are places without a first address line. Of three
  // addresses where the second lacks that line, only the third remains.
  const others = provider.address?.slice(1).filter(({ addressLine1 }) => addressLine1) ?? [];
  // The key of another location joins its address key and its first line, so places that share one
  // of them can still be told apart. In its text, a missing phone number is dropped and leaves no
  // empty line.
  return (
    <>
      <ReviewsTab provider={provider} rating={rating} />
      <OfficeHours hours={provider.officeHours} />
      <SpecialtyServices hospitals={provider.hospitalBasedPhysicians} startsOpen />
      <Associations provider={provider} startsOpen />
      <Credentials
        provider={hasAccreditations ? provider : { ...provider, accreditations: undefined }}
        startsOpen
      />
      {hasAccreditations ? null : (
        <Facts
          title={texts.diagnosticImgQuality}
          lines={provider.modalities?.map(({ modalityDesc }) => modalityDesc)}
        />
      )}
      {others.length ? (
        <Section title={texts.otherLocation} startsOpen>
          {others.map(({ providerAddressKey, telephoneNumber, ...place }) => (
            <AppText key={`${providerAddressKey} ${place.addressLine1}`}>
              {[
                [place.addressLine1, place.addressLine2].filter(Boolean).join(' '),
                `${place.city ?? ''}, ${place.state ?? ''} ${place.zipCode ?? ''}`,
                telephoneNumber,
              ]
                .filter(Boolean)
                .join('\n')}
            </AppText>
          ))}
        </Section>
      ) : null}
      <Section title={texts.planAccepted} startsOpen={width > height}>
        <Plans provider={provider} />
      </Section>
      {programList?.length ? <AppButton kind="link" title={texts.seePrograms} onPress={onPrograms} /> : null}
      {isLooking ? null : <InlineRating provider={provider} summary={rating.answer} />}
    </>
  );
}
