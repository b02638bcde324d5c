import { createHash } from 'node:crypto';
import { gzipSync } from 'node:zlib';
import type { WalletPassRequest } from '../../src/services/member/idCard';
import type { CareProvider } from '../care/provider';

/** The checksum at the end of gzip's output, which is followed by the length. */
const checksum = (content: Buffer) => gzipSync(content).subarray(-8, -4);

const numbers = (...values: readonly [value: number, bytes: 2 | 4][]) =>
  Buffer.concat(
    values.map(([value, bytes]) => {
      const number = Buffer.alloc(bytes);
      number.writeUIntLE(value, 0, bytes);
      return number;
    }),
  );

/** A ZIP archive of uncompressed files. */
function zip(files: Readonly<Record<string, Buffer>>): Buffer {
  const contents: Buffer[] = [];
  const directory: Buffer[] = [];
  let place = 0;
  for (const [name, content] of Object.entries(files)) {
    const about = Buffer.concat([
      numbers([20, 2], [0, 2], [0, 2], [0, 4]),
      checksum(content),
      numbers([content.length, 4], [content.length, 4], [name.length, 2], [0, 2]),
    ]);
    const file = Buffer.concat([Buffer.from('PK\x03\x04'), about, Buffer.from(name), content]);
    const entry = numbers([0, 2], [0, 2], [0, 2], [0, 4], [place, 4]);
    directory.push(Buffer.from('PK\x01\x02'), numbers([20, 2]), about, entry, Buffer.from(name));
    contents.push(file);
    place += file.length;
  }
  const list = Buffer.concat(directory);
  const count = Object.keys(files).length;
  const end = numbers([0, 2], [0, 2], [count, 2], [count, 2], [list.length, 4], [place, 4], [0, 2]);
  return Buffer.concat([...contents, list, Buffer.from('PK\x05\x06'), end]);
}

const sha1 = (content: Buffer) => createHash('sha1').update(content).digest('hex');

const field = (key: string, label: string, value: unknown) => ({ key, label, value });

type Fields = readonly ReturnType<typeof field>[];

interface Pass {
  serialNumber?: string;
  organizationName: string;
  description: string;
  generic: { primaryFields: Fields; secondaryFields: Fields; auxiliaryFields: Fields };
}

/** A wallet pass without the plan's signature. Wallets refuse it, so phones only show that it has arrived. */
function passFile(content: Pass): string {
  const pass = Buffer.from(
    JSON.stringify({ formatVersion: 1, passTypeIdentifier: 'com.nuv.idCard', ...content }),
  );
  const manifest = { 'pass.json': sha1(pass) };
  return zip({ 'pass.json': pass, 'manifest.json': Buffer.from(JSON.stringify(manifest)) }).toString(
    'base64',
  );
}

/** The name on the card. Some requests have it in one field, others in two. */
export const nameOn = (card: Partial<WalletPassRequest>) =>
  String(card.memberName || `${card.memberFirstName ?? ''} ${card.memberLastName ?? ''}`.trim());

export function walletPass(card: WalletPassRequest, organizationName: string) {
  const name = nameOn(card);
  return passFile({
    // Wallets replace passes with the same number, so each person has one for each of their plans.
    serialNumber: sha1(Buffer.from([card.memberNumber, name, card.planName].join('\n'))),
    organizationName,
    description: 'Member ID card',
    generic: {
      primaryFields: [field('name', 'Member', name)],
      secondaryFields: [field('id', 'Member ID', card.memberNumber)],
      auxiliaryFields: [
        field('group', 'Group', card.groupNumber),
        field('rxbin', 'RxBIN', card.rxbin),
        field('rxpcn', 'RxPCN', card.rxpcn),
      ],
    },
  });
}

/** A pass with the doctor's phone number and address. */
export function physicianPass(
  { name, offices: [{ phone, place }] }: CareProvider,
  contract: string,
  organizationName: string,
) {
  const { addressLine1, city, state, zipCode } = place;
  return passFile({
    serialNumber: `pcp ${contract} ${name}`,
    organizationName,
    description: 'Primary care doctor',
    generic: {
      primaryFields: [field('name', 'Primary care doctor', name)],
      secondaryFields: [field('phone', 'Phone', phone)],
      auxiliaryFields: [field('address', 'Address', [addressLine1, city, state, zipCode].join(', '))],
    },
  });
}
