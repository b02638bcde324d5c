import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { WalletPassRequest } from '@/services/member/idCard';
import { brand } from '@/themes/brand';
import { colors } from '@/themes/colors';

/** The wallet accepts no other characters in an id. */
const idOf = (value: unknown) =>
  String(value ?? '').replace(/[^\w-]/gu, letter => `_${letter.codePointAt(0)?.toString(36)}`);

/** Returns an ID card in the format of Android's wallet; undefined if the plan has no account there. */
export function useWalletCard() {
  const texts = useTexts('idCard');
  const language = useLanguage();
  // The plan's account with the wallet, and its issuer number.
  const account = process.env.EXPO_PUBLIC_WALLET_ACCOUNT;
  const issuer = process.env.EXPO_PUBLIC_WALLET_ISSUER;
  if (!account || !issuer) return undefined;

  const said = (value: string) => ({ defaultValue: { language, value } });
  const classId = `${issuer}.member-id-card`;
  return (card: WalletPassRequest) => {
    const { memberNumber } = card;
    const name = card.memberName || [card.memberFirstName, card.memberLastName].filter(Boolean).join(' ');
    const lines = [
      [texts.memberNumber, memberNumber],
      [texts.groupNumber, card.groupNumber],
      [texts.rxBin, card.rxbin],
      [texts.rxPcn, card.rxpcn],
    ].filter(([, body]) => body);
    return JSON.stringify({
      iss: account,
      aud: 'google',
      typ: 'savetowallet',
      iat: Math.floor(Date.now() / 1000),
      origins: [],
      payload: {
        genericClasses: [{ id: classId }],
        genericObjects: [
          {
            // A family shares its member number, and one person may also have a dental card.
            id: `${issuer}.${[memberNumber, name, card.planName].map(idOf).join('.')}`,
            classId,
            hexBackgroundColor: colors.core3Dark,
            cardTitle: said(brand.name),
            subheader: said(texts.memberName),
            header: said(String(name)),
            textModulesData: lines.map(([header, body], place) => ({ id: `line${place}`, header, body })),
          },
        ],
      },
    });
  };
}
