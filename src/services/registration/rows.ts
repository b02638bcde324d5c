import { operationsOf } from '../operation';

export const { get, post, put } = operationsOf('registration');

/** Ends most bodies. The back end writes to people in the language that it has on file. */
export const tail = { sourceSystem: 'mobile', languagePreference: 'en', companyId: '1' };

/** How the device introduces itself here: there is one form for all systems. */
export const deviceOn =
  (deviceChannel: string) =>
  (_request: unknown, { device }: { device: object }) => ({ ...device, deviceChannel, os: 'android' });
