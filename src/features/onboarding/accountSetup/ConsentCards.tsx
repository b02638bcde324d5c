/*
 * Shows the choices for one page of the account set-up, either paperless letters or messages and
 * calls, within a page state that can offer a retry or say that there are no choices. The parent
 * owns the items and the unsaved choices and passes them in, so they outlive a change of page.
 * Presses are logged through the hooks used here, while saving is left to the parent.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import {
  CallsCard,
  PaperlessCard,
  PartnerCard,
  PlanCard,
  type useConsentItems,
  type useConsents,
} from '@/features/account/parts';
import { getPermissions } from '@/member/account/permissions';
import { canEdit } from '@/member/plan/canEdit';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { getAccountSetupItems } from '../events';
import { useRecordStep } from '../useRecordStep';
import { useConsentSteps } from './useConsentSteps';
import { useMobile } from './useMobile';

interface ConsentCardsProps {
  /** Letters have their own page, before messages and calls. */
  about: 'letters' | 'messages';
  known: ReturnType<typeof useConsentItems>;
  consents: ReturnType<typeof useConsents>;
  openContacts: () => void;
  confirmMobile: () => void;
}

/** The consents that a new member can give or withdraw. */
export function ConsentCards({ about, known, consents, openContacts, confirmMobile }: ConsentCardsProps) {
  const texts = useTexts('myAccount');
  const tell = useConsentSteps();
  const record = useRecordStep(getAccountSetupItems);
  const { isMyVaska } = useSelector(getMemberContractPlanName);
  const mayConfirm = useSelector((root: object) => canEdit(getPermissions(root)?.contacts, 'mobile'));
  // PlanCard gets confirmMobile only if the member may edit the mobile number, there is one, and
  // it isn't confirmed yet. Otherwise the prop is undefined.
  const mobile = useMobile();
  const { state, items = [], retry } = known;
  // These props are spread first on each card, so the paperless card can replace openContacts with
  // a version that records the press before it leaves the page.
  const cards = { items, consents, tell, openContacts };
  return (
    <PageState state={state} onRetry={retry} title={texts.noChoicesTitle} message={texts.noChoices}>
      <Inert isInert={consents.sending.isResting} style={styles.cards}>
        {about === 'letters' ? (
          <PaperlessCard
            {...cards}
            openContacts={() => {
              record('ENROLL_IN_PAPERLESS_VERIFY_CTA');
              openContacts();
            }}
          />
        ) : (
          <>
            <PlanCard
              {...cards}
              confirmMobile={mayConfirm && mobile.number && !mobile.isConfirmed ? confirmMobile : undefined}
            />
            <CallsCard {...cards} />
            {isMyVaska ? <PartnerCard {...cards} /> : null}
          </>
        )}
      </Inert>
    </PageState>
  );
}

const styles = StyleSheet.create({ cards: { gap: 15 } });
