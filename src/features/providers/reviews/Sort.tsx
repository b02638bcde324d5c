/*
 * Keeps a draft of the order inside a dialog and passes it on when the member applies it.
 * Dismissing the dialog drops the draft.
 */
import { useState } from 'react';
import { Dialog } from '@/components/feedback/Dialog';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useTexts } from '@/member/texts';
import { ORDERS, type Order } from './order';

interface SortProps {
  sortBy: Order;
  onApply: (order: Order) => void;
  onClose: () => void;
}

/** Chooses the order of the reviews. The list doesn't change until the member applies it. */
export function Sort({ sortBy, onApply, onClose }: SortProps) {
  const texts = useTexts('providerRatingAndReviews');
  // Takes the current order only when mounted, which is enough because the list mounts a new
  // dialog at each opening. Clearing just sets this draft to "earliest" and still has to be
  // applied.
  const [choice, setChoice] = useState(sortBy);
  const apply = () => {
    onApply(choice);
    onClose();
  };
  return (
    <Dialog
      title={texts.sort}
      place="bottom"
      closable
      onDismiss={onClose}
      buttons={[
        { title: texts.clear, kind: 'link', onPress: () => setChoice('earliest') },
        { title: texts.apply, onPress: apply },
      ]}
    >
      <RadioButtons
        options={ORDERS.map(value => ({ value, label: texts[value] }))}
        selected={choice}
        onSelect={setChoice}
      />
    </Dialog>
  );
}
