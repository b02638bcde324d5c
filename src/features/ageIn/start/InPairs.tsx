import type { PropsWithChildren } from 'react';
import { Columns } from '@/components/page/Columns';
import { useIsLandscape } from '../useIsLandscape';

/** Cards one under the other; in pairs on a tablet that lies on its side. */
export const InPairs = ({ children }: PropsWithChildren) =>
  useIsLandscape() ? <Columns>{children}</Columns> : children;
