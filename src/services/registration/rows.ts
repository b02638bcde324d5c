import type { Language } from '../member/session';
import { operationsOf } from '../operation';

export const { get, post, put } = operationsOf('registration');

/** The app's language, for people who have none on file yet. It is also used for their e-mails. */
export interface Spoken {
  language?: Language;
}

/** The last fields of most request bodies. */
export const tail = {
  sourceSystem: 'mobile',
  languagePreference: (request: object) => (request as Spoken).language ?? 'en',
  companyId: '1',
};

/** How the device is described to this service, which uses one form for all operating systems. */
export const deviceOn =
  (deviceChannel: string) =>
  (_request: unknown, { device }: { device: object }) => ({ ...device, deviceChannel, os: 'android' });
