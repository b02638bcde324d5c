/*
 * Draws a card with up to three links: payment locations on the web, a call to support and the
 * help view of the payment center. Texts and actions are joined by position, and each press is
 * reported before its action runs.
 */
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { useCall } from '@/components/outside/useCall';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { useReport } from '../useReport';

/** Ways to pay and get help outside the app. `isOnHelp` means that the page explaining them is already open. */
export function FooterLinks({ isOnHelp = false }) {
  const texts = useTexts('payments');
  const call = useCall();
  const { navigate } = useModule<typeof layouts.digital>();
  const report = useReport('PAYMENT_CENTER');
  // Both footers must list locations, support and other ways in this order, since the entries are
  // taken by position.
  const [locations, support, otherWays] = useSelector(getOrvStatus) ? texts.medicareFooter : texts.footer;
  // The link to the help view has to stay last: on that view, `slice(0, 2)` cuts it off.
  const links = [
    {
      ...locations,
      press: 'PAYMENT_LOCATIONS',
      open: () => openWebPage(texts.paymentLocationsLink),
    },
    {
      ...support,
      press: 'BILLING_SUPPORT',
      open: () => call(texts.billingSupportPhone),
    },
    {
      ...otherWays,
      press: 'OTHER_WAYS_TO_PAY',
      open: () => navigate('paymentCenter', { value: 'help&Faqs' }),
    },
  ];
  return (
    <RowCard>
      {links.slice(0, isOnHelp ? 2 : 3).map(({ header, description, link, press, open }) => (
        <LinkRow
          key={press}
          title={header}
          note={description}
          onPress={() => {
            // Comes first, because opening can leave the screen.
            report(press, link);
            open();
          }}
        />
      ))}
    </RowCard>
  );
}
