import { type AddressToValidate, contactOperations } from '../../../src/services/member/contactData';
import { accountFor } from '../../account/books';
import { zipEndOf } from '../../account/firstAccounts';
import { addressRight, checkIsOwn } from '../../account/rights';
import { answer, refuse } from '../../answering';
import { changePlace } from '../../entrance/placeOnFile';
import { ownerOf } from '../../members/openPlan';
import { sendWarning } from '../../post/news';
import { houses } from '../../town/houses';
import { HOME_STATE } from '../../town/streets';

const SHORT: Readonly<Record<string, string>> = {
  ave: 'avenue',
  ln: 'lane',
  rd: 'road',
  st: 'street',
};

/** Changes "12 harbor st." to "12 harbor street". */
const plain = (line: string) =>
  line
    .toLowerCase()
    .replace(/[.,]/g, '')
    .replace(/\b(ave|ln|rd|st)\b/, short => SHORT[short] ?? short)
    .trim();

const streetOf = ({ addressLine1 }: { addressLine1: string }) => addressLine1.replace(/^\d+ /, '');

/** An address in the post office's format, without the apartment. Addresses in other towns stay as they are. */
function postal({ addressLine1 = '', city = '', state = '', postalCode = '' }: AddressToValidate) {
  const line = plain(addressLine1);
  const isHere = state === HOME_STATE && houses.some(house => house.city.toLowerCase() === plain(city));
  if (!isHere)
    return { AddrLine1: addressLine1.trim(), City: city, StateProvCode: state, ZipFirstFive: postalCode };
  const [, number, street] = /^(\d{1,3}) (.+)$/.exec(line) ?? [];
  const known = houses.find(house => `${street} `.startsWith(`${streetOf(house)} `.toLowerCase()));
  return (
    known && {
      AddrLine1: `${number} ${streetOf(known)}`,
      City: known.city,
      StateProvCode: known.state,
      ZipFirstFive: known.zipCode,
      CountyCode: '001',
    }
  );
}

answer(contactOperations, {
  getValidateAddress: call => {
    const { zipCode, ...address } = call.request as AddressToValidate & { zipCode?: string };
    const Address = postal({ ...address, postalCode: zipCode });
    return Address ? { data: { Address } } : call.context.json({ data: 'HOUSE NUMBER RANGE FAILURE' }, 400);
  },
  getAddressUpdate: call => {
    checkIsOwn(call);
    const { type = '', addressLine1, city, state, zipCode = '', countyCode } = call.request;
    const kind = type === 'billing' ? 'billingAddress' : type || 'mailingAddress';
    // Every letter and warning needs the address.
    if ([addressLine1, city, state, zipCode, countyCode].some(part => typeof (part ?? '') !== 'string'))
      throw refuse(400, 'This is no address');
    if (kind !== 'permanentAddress' && addressRight(call) !== 'edit') throw refuse(403, 'Not changed here');
    const { addresses } = accountFor(call);
    const changed = {
      type: kind,
      addressLine1,
      city,
      state,
      postalCode: `${zipCode}${zipEndOf(addressLine1)}`,
      countyCode: countyCode || undefined,
    };
    const place = addresses.findIndex(address => address.type === kind);
    changePlace(ownerOf(call), 'letter', () => {
      addresses.splice(place < 0 ? addresses.length : place, 1, changed);
    });
    sendWarning(ownerOf(call), 'homeChanged');
    return { responseCode: '0' };
  },
});
