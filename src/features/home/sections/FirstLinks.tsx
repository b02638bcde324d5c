/*
 * Offers up to two rows, one for the ID card and one for the claims, each drawn on its own
 * condition from the store.
 */
import IdCard from 'lucide-react-native/icons/id-card';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useGoToPage } from '@/links/useGoToPage';
import { hasIdCard } from '@/member/links/navigationKeys';
import type { MainShortcut } from '@/member/links/shortcuts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { getClaimsShortcut } from '../partContents';

/**
 * Must test the same two conditions as the rows below, or the card could be drawn without any row.
 */
export const hasFirstLinks = (root: object) => hasIdCard(root) || getClaimsShortcut(root) !== undefined;

/** The most common reasons for opening the older home. Its tab bar has everything else. */
export function FirstLinks() {
  const { linkIDCard, linkClaims } = useTexts('dashboard');
  const showsIdCard = useSelector(hasIdCard);
  const shortcut = useSelector(getClaimsShortcut);
  const goToPage = useGoToPage();
  // A shortcut of type 'link' is opened by its own key, any other by its link field: key 'a', link
  // 'b' and another type ask for 'b'. A missing link becomes an empty key.
  const openClaims = ({ key, type, link }: MainShortcut) =>
    goToPage({ on: 'link', key: (type === 'link' ? key : link) ?? '', type });
  return (
    <RowCard>
      {showsIdCard ? (
        <LinkRow bold icon={IdCard} title={linkIDCard} onPress={() => NavigationService.navigate('idCard')} />
      ) : null}
      {shortcut ? (
        <LinkRow bold icon="Claims" title={linkClaims} onPress={() => openClaims(shortcut)} />
      ) : null}
    </RowCard>
  );
}
