import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getLacksFirstTerms } from '@/member/links/firstRoute';
import { FeatureModule } from '@/module/FeatureModule';
import { Loaded } from '@/module/Loaded';
import { sendScreenView } from '@/services/analytics';
import { layouts } from './screens';

const loadTerms = () => import('./FirstTerms');

interface InterstitialProps {
  /** Changes whenever a signed-in member wants to switch plans. */
  accountSwitching?: string | null;
}

/** The choice of plans. The first terms are shown before it until the member has accepted them. */
export default function InterstitialContainer({ accountSwitching }: InterstitialProps) {
  const lacksTerms = useSelector(getLacksFirstTerms);
  const { name } = useRoute();
  const isShown = useIsFocused();
  useEffect(() => {
    if (isShown) sendScreenView(name);
  }, [isShown, name]);

  if (lacksTerms) return <Loaded load={loadTerms} props={{}} />;
  return <FeatureModule name="Login" layouts={layouts} layout="frog" params={{ accountSwitching }} />;
}
