import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { isPellar } from '@/themes/brand';

/** Other services for people who need medicines. The text comes in pieces, some of which are bold. */
export function PharmacyNotice() {
  const all = useTexts('rxspecialty');
  const own = useTexts('findcareBanners');
  const isMedicare = useSelector(getOrvStatus);
  const pieces: readonly [text: string, isBold?: 'bold'][] =
    isPellar || isMedicare
      ? [
          [`${own.rxSearchesBannerPellarandORV1} `],
          [`${own.rxSearchesBannerPellarandORV2Bold} `, 'bold'],
          [`${own.rxSearchesBannerPellarandORV3} `],
          [own.rxSearchesBannerPellarandORV4Bold, 'bold'],
        ]
      : [
          [all.allPharmacySearchesBanner1],
          [all.allPharmacySearchesBanner2Bold, 'bold'],
          [all.allPharmacySearchesBanner3],
          [all.allPharmacySearchesBanner4Bold, 'bold'],
          [` ${all.allPharmacySearchesBanner5}`],
          [`${all.allPharmacySearchesBanner6Bold} `, 'bold'],
          [all.allPharmacySearchesBanner7],
          [all.allPharmacySearchesBanner8Bold, 'bold'],
          [all.allPharmacySearchesBanner9],
        ];
  return (
    <MessageBanner>
      <AppText variant="small">
        {pieces.map(([text, isBold]) =>
          isBold ? (
            <AppText key={text} variant="smallBold">
              {text}
            </AppText>
          ) : (
            text
          ),
        )}
      </AppText>
    </MessageBanner>
  );
}
