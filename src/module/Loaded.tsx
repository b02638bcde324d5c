import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { Boundary } from '@/components/page/Boundary';
import { type Load, useCode } from '@/native/page/useCode';
import { ASKS_ANEW, ModuleContext } from '@/navigation/useModule';
import { noteReach } from '@/services/reach';
import { hasLostCover } from './lostCover';
import { type InsteadProps, PageInstead } from './PageInstead';

interface LoadedProps {
  load: Load;
  props: object;
  /** For reports of what went wrong. */
  name?: string;
  isPart?: InsteadProps['isPart'];
}

const loadPlanEnded: Load = () => import('./PlanEndedPage');

/** A screen, or in its place the word that the plan which pays for it has ended. */
export function Loaded({ load, ...page }: LoadedProps) {
  const isOver = useSelector((root: object) => hasLostCover(root, load));
  return <LoadedPage key={String(isOver)} load={isOver ? loadPlanEnded : load} {...page} />;
}

/** Browsers call it so when code didn't arrive (sharedCode.web.ts). Anything else is a fault in it. */
function noteLostCode(error: unknown) {
  if (error instanceof Error && error.name === 'AsyncRequireError') noteReach('NETWORK_ERROR');
}

/**
 * A screen whose code comes when it first opens; where it doesn't, the page says so, and can be tried again. When it
 * fails over an answer that nobody expected, only this page is lost.
 */
function LoadedPage({ load, props, name = 'page', isPart }: LoadedProps) {
  const { Part, hasFailed, retry } = useCode(load, noteLostCode);
  const kept = useContext(ModuleContext)?.kept;

  if (!Part) return <PageInstead state={hasFailed ? 'failed' : 'loading'} onRetry={retry} isPart={isPart} />;
  const askAnew = (draw: () => void) => () => {
    kept?.clear();
    kept?.set(ASKS_ANEW, true);
    draw();
  };
  return (
    <Boundary
      where={name}
      fallback={draw => <PageInstead state="failed" onRetry={askAnew(draw)} isPart={isPart} />}
    >
      <Part {...props} />
    </Boundary>
  );
}
