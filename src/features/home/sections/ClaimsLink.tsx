import { useSelector } from 'react-redux';
import { RowCard } from '@/components/Card';
import { LinkRow } from '@/components/LinkRow';
import { useTexts } from '@/session/texts';
import { useGoToPage } from '../callToAction/useGoToPage';
import { getClaimsShortcut } from '../parts';

/** The one shortcut of the older home: its tab bar leads to everything else. */
export function ClaimsLink() {
  const { linkClaims } = useTexts('dashboard');
  const shortcut = useSelector(getClaimsShortcut);
  const goToPage = useGoToPage();
  if (!shortcut) return null;
  const { key, type, link } = shortcut;
  return (
    <RowCard>
      <LinkRow
        bold
        icon="Claims"
        title={linkClaims}
        onPress={() => goToPage({ on: 'link', key: (type === 'link' ? key : link) ?? '', type })}
      />
    </RowCard>
  );
}
