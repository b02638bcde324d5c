import { getLanguageContent } from '@/member/texts';
import { login } from '@/session/login';

const TORVA_GROUP = '023';

/** The message for members of one employer's group. Empty for all others. */
export const getTorvaMessage = (root: object) =>
  login.read(root).userInterstitialStatus === TORVA_GROUP
    ? getLanguageContent(root).interstitial.torvaMessage
    : '';
