import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { FeatureModule, type Layouts } from '@/framework/module/FeatureModule';
import { settings } from '@/session/settings';

const layouts: Layouts = {
  frog: {
    login: () => import('./LoginScreen'),
  },
};

/** The sign-in. It always starts with English texts, whatever language the member before used. */
export default function LoginContainer() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(settings.actions.contentManagementRequest({ language: 'en' }));
  }, [dispatch]);
  return <FeatureModule name="Login" layouts={layouts} layout="frog" />;
}
