import { useWindowDimensions } from 'react-native';

/** Whether a conversation has room beside its folder, as on a tablet that lies on its side. */
export const useIsBeside = () => {
  const { width, height } = useWindowDimensions();
  return width > height && width >= 960;
};
