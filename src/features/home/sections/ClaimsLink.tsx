import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';
import { getClaimsShortcut } from '../partContents';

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
