import { useState, type PropsWithChildren } from 'react';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { useCartActions, type CartItem } from '@/state/cart/CartContext';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

const RemarkSheet = deferredPart(async () => (await import('@/components/cart/RemarkSheet/RemarkSheet')).RemarkSheet);
const MissingItemSheet = deferredPart(async () => (await import('./MissingItemSheet')).MissingItemSheet);

type Question = { about: 'remark' | 'missing'; item: CartItem };

export const [LineSheetsContext, useAskAboutLine] = requiredContext<(question: Question) => void>(
  'LineSheetsProvider',
  'useAskAboutLine',
);

/** One remark sheet and one missing-item sheet for all lines: they come and go with the scrolling, the sheets stay. */
export function LineSheetsProvider({ children }: PropsWithChildren) {
  const { onSetItemRemarks } = useCartActions();
  const [question, setQuestion] = useState<Question>();
  const [isOpen, setIsOpen] = useState(false);
  const onClose = () => setIsOpen(false);

  const ask = (next: Question) => {
    setQuestion(next);
    setIsOpen(true);
  };

  return (
    <LineSheetsContext value={ask}>
      {children}
      {question?.about === 'missing' && <MissingItemSheet item={question.item} isOpen={isOpen} onClose={onClose} />}
      {question?.about === 'remark' && (
        <RemarkSheet
          isOpen={isOpen}
          onClose={onClose}
          previousRemark={question.item.remarks ?? ''}
          placeholder={translate('screen.cart.remark_placeholder')}
          onSave={(remarks) => onSetItemRemarks({ cartItemId: question.item.id, remarks })}
        />
      )}
    </LineSheetsContext>
  );
}
