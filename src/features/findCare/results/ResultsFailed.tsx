import FileX from 'lucide-react-native/icons/file-x';
import Hourglass from 'lucide-react-native/icons/hourglass';
import ServerOff from 'lucide-react-native/icons/server-off';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';

const BAD_REQUEST = 400;
const GATEWAY_TIME_OUT = 504;

/** Says why the list couldn't be loaded. Each reason has its own text, and the search stays as it is. */
export function ResultsFailed({ isAway, onRetry }: { isAway: boolean; onRetry: () => void }) {
  const texts = useTexts('providerSearch');
  const { tryAgain } = useTexts('general');
  const latest = useSelector((root: object) => {
    const { findCareError, oosFindCareError } = myCareTeam.read(root);
    return isAway ? oosFindCareError : findCareError;
  });
  // Keeps the last failure while the list is automatically loaded again, so that the text doesn't change in between.
  const [failure, setFailure] = useState(latest);
  if (latest && latest !== failure) setFailure(latest);
  const { problem, status } = failure?.response ?? {};
  const isOffline = problem === 'NETWORK_ERROR' || problem === 'CONNECTION_ERROR';
  const isSlow = problem === 'TIMEOUT_ERROR' || status === GATEWAY_TIME_OUT;
  const isRefused = (status ?? 0) >= BAD_REQUEST;
  const [picture, title, message] = isOffline
    ? [WifiOff, texts.offlineTitle, texts.offlineText]
    : isSlow
      ? [Hourglass, texts.slowTitle, texts.slowText]
      : isRefused
        ? [ServerOff, texts.refusedTitle, texts.refusedText]
        : [FileX, texts.brokenTitle, texts.brokenText];
  return (
    <PageState
      state="empty"
      picture={picture}
      title={title}
      message={message}
      action={{ title: tryAgain, onPress: onRetry }}
    />
  );
}
