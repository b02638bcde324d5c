import { useModule } from '@/framework/module/useModule';
import { useGoToPage } from './callToAction/useGoToPage';

/** Follows a link of the plan's editors. Members are told before one leaves the app. */
export function useFollowLink() {
  const { navigate } = useModule();
  const goToPage = useGoToPage();
  return (link: string, label?: string) => {
    if (link.includes('http')) navigate('Disclaimer', { link });
    else goToPage({ on: 'card', link, type: 'external', label });
  };
}
