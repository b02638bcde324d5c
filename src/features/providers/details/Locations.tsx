/*
 * Lists a provider's offices, with the first one from `officesOf` as the current location and the
 * rest under their own heading. Each of the others has a link that opens the same details screen
 * for the same provider, but with that office's address key. What the member is choosing travels
 * along from `ChoosingContext`.
 */
import { useContext } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { ProviderAddress, ProviderDetailsRecord } from '@/services/member/providerRecords';
import { Associations } from './Associations';
import { ChoosingContext } from './choosing';
import { Office } from './Office';
import { officesOf } from './officesOf';

/**
 * The street is part of the key, so that two offices with the same address key but different first
 * lines stay apart.
 */
const keyOf = ({ providerAddressKey, addressLine1 }: ProviderAddress) =>
  `${providerAddressKey} ${addressLine1}`;

/** The provider's locations: the current one, and the others with their own pages. */
export function Locations({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const choosing = useContext(ChoosingContext);
  const { providerKey } = provider;
  // The order matters here: the first entry is drawn without a link, because the member is already
  // on its page.
  const [here, ...others] = officesOf(provider);
  // In the link's parameters `choosing` is spread first, so the two keys after it win over fields
  // of the same name.
  return (
    <>
      <Office office={here} />
      <Associations provider={provider} />
      {others.length ? <SectionHeading title={texts.otherLocation} /> : null}
      {others.map(office => (
        <Office key={keyOf(office)} office={office}>
          <AppButton
            kind="link"
            title={texts.seeLocation}
            label={`${texts.seeLocation}, ${office.addressLine1}`}
            onPress={() =>
              navigate('providerDetails', {
                ...choosing,
                providerKey,
                providerAddressKey: office.providerAddressKey,
              })
            }
          />
        </Office>
      ))}
    </>
  );
}
