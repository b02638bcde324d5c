import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/**
 * Calls back when the member sees this page again after another page, app or tab has covered it. Somebody
 * else may have changed its data meanwhile.
 */
export function useOnReturn(onReturn: () => void) {
  const page = useContext(NavigationContext);
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    const isCovered = () => page?.isFocused() === false;
    let isAway = isCovered();
    const leave = () => {
      isAway = true;
    };
    const comeBack = () => {
      if (!isAway || isCovered()) return;
      isAway = false;
      tell();
    };
    const app = AppState.addEventListener('change', state => {
      if (state === 'background') leave();
      else if (state === 'active') comeBack();
    });
    const stop = [page?.addListener('blur', leave), page?.addListener('focus', comeBack)];
    return () => {
      app.remove();
      for (const end of stop) end?.();
    };
  }, [page]);
}
