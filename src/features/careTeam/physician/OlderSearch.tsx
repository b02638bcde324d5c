import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NetworksMissing } from '@/care/search/NetworksMissing';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { GrowingList } from '@/components/lists/GrowingList';
import { PageState } from '@/components/page/PageState';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { sendEvent } from '@/services/analytics';
import { type Choice, PhysicianCard } from './PhysicianCard';
import { useHome } from './useHome';
import { usePhysicians } from './usePhysicians';

const SHORTEST_NAME = 3;

/** The older search: by name, near the member's home, in a growing list. */
export function OlderSearch({ choice }: { choice: Choice }) {
  const texts = useTexts('providerSearch');
  const { doctororBusinessName, nameTooShort, addressError } = useTexts('careTeam');
  const account = useSelector(myAccount.read);
  const dispatch = useDispatch();
  const home = useHome({ stays: true });
  const [name, setName] = useState('');
  const found = usePhysicians({ isPlaced: home === 'searched', rests: false, personNum: choice.personNum });
  const { state, total, showUpTo } = found;
  /** The current rows stay visible while more are loading. */
  const [held, setHeld] = useState<typeof found.providers>([]);
  if (state === 'shown' && JSON.stringify(held) !== JSON.stringify(found.providers)) setHeld(found.providers);
  const hasRows = held.length > 0;
  const isMoreMissing = state === 'failed' && hasRows;

  const search = (wanted: string) => {
    setHeld([]);
    dispatch(myCareTeam.actions.actionChangeDoctorName(wanted || null));
    showUpTo(10);
  };
  if (home === 'unknown')
    return (
      <PageState
        state={account.myAccountFetching ? 'loading' : account.myAccountSuccess ? 'empty' : 'failed'}
        title={texts.providerSearch}
        message={addressError}
        onRetry={() => dispatch(myAccount.actions.actionMyAccountRequest({}))}
      />
    );
  return (
    <>
      <SearchBarComponent
        placeholder={doctororBusinessName}
        value={name}
        onChangeText={setName}
        onSearch={search}
        shortest={SHORTEST_NAME}
        onTooShort={() =>
          showAlert({ title: texts.providerSearch, message: nameTooShort, dismissable: false })
        }
      />
      <PageState
        state={hasRows ? 'shown' : listState(state, held)}
        title={texts.noneFound}
        message={texts.noneFoundText}
        onRetry={found.retry}
      >
        <NetworksMissing />
        <GrowingList
          items={held}
          total={total || held.length}
          busy={state === 'loading'}
          hasFailed={isMoreMissing}
          keyOf={({ providerKey, providerAddressKey }) => `${providerKey} ${providerAddressKey}`}
          renderRow={(provider, place) => (
            <PhysicianCard provider={provider} number={place + 1} found={found} choice={choice} />
          )}
          onMore={last => {
            sendEvent('find care scenario', 'loading more providers', 'loaded 10 more providers');
            if (isMoreMissing) found.retry();
            else showUpTo(last);
          }}
        />
      </PageState>
    </>
  );
}
