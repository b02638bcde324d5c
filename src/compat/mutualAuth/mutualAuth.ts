import { requireOptionalNativeModule } from 'expo';
import { type Channel, mutualAuthOver } from './mutualAuthOver';

const missing = () => Promise.reject(new Error('This app was built without a certificate of its own.'));

/** For back ends that identify the app by its certificate, which a native module holds. */
export const mutualAuth = mutualAuthOver(
  requireOptionalNativeModule<Channel>('MutualAuthModule') ?? {
    getData: missing,
    postData: missing,
    putData: missing,
  },
);
