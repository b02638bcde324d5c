import type { PropsWithChildren } from 'react';
import { Columns } from '@/components/page/Columns';
import { useIsLandscape } from '../useIsLandscape';

/** Shows cards in one column, or in two on tablets in landscape. */
export const InPairs = ({ children }: PropsWithChildren) =>
  useIsLandscape() ? <Columns>{children}</Columns> : children;
