import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { Boundary } from '@/components/text/Boundary';
import { type Load, useCode } from '@/native/page/useCode';
import { ASKS_ANEW, ModuleContext } from '@/navigation/useModule';
import { noteReach } from '@/services/reach';
import { hasLostCover } from './lostCover';
import { type InsteadProps, PageInstead } from './PageInstead';

interface LoadedProps {
  load: Load;
  props: object;
  /** For error reports. */
  name?: string;
  isPart?: InsteadProps['isPart'];
}

const loadPlanEnded: Load = () => import('./PlanEndedPage');

/** A screen; or, if the plan that would pay for it has ended, a page that says so. */
export function Loaded({ load, ...page }: LoadedProps) {
  const isOver = useSelector((root: object) => hasLostCover(root, load));
  return <LoadedPage key={String(isOver)} load={isOver ? loadPlanEnded : load} {...page} />;
}

/** The name that sharedCode.web.ts gives to code that didn't arrive. Other errors are faults in the code. */
function noteLostCode(error: unknown) {
  if (error instanceof Error && error.name === 'AsyncRequireError') noteReach('NETWORK_ERROR');
}

/**
 * A screen whose code is loaded when it first opens. If that fails, the page says so and offers another try.
 * If the screen crashes over an unexpected answer, only this page is lost.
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
