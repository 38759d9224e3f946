/*
 * Gives the cart's lines one function, through a context, that opens a sheet for an item. Calling
 * it stores the request and sets the open flag; the request's type then picks the sheet to render,
 * and its item supplies the props. A remark is saved through the cart action taken here, while the
 * missing-item sheet gets its own action.
 */
import { useState, type PropsWithChildren } from 'react';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { useCartActions, type CartItem } from '@/state/cart/CartContext';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

const RemarkSheet = lazyComponent(async () => (await import('@/components/cart/RemarkSheet/RemarkSheet')).RemarkSheet);
const MissingItemSheet = lazyComponent(async () => (await import('./MissingItemSheet')).MissingItemSheet);

type SheetRequest = { type: 'remark' | 'missing'; item: CartItem };

export const [LineSheetsContext, useOpenLineSheet] = requiredContext<(request: SheetRequest) => void>(
  'LineSheetsProvider',
  'useOpenLineSheet',
);

/** One remark sheet and one missing-item sheet for all lines: scrolling unmounts a line, but not an open sheet. */
export function LineSheetsProvider({ children }: PropsWithChildren) {
  const { onSetItemRemarks } = useCartActions();
  // Undefined until the first call of openSheet, so neither lazy sheet is rendered before a line
  // asks for one.
  const [request, setRequest] = useState<SheetRequest>();
  // Kept apart from the request: closing only turns this false, so the sheet stays mounted with
  // its item and can react to isOpen. Clearing the request instead would unmount it at once.
  const [isOpen, setIsOpen] = useState(false);
  const onClose = () => setIsOpen(false);

  const openSheet = (next: SheetRequest) => {
    setRequest(next);
    setIsOpen(true);
  };

  return (
    <LineSheetsContext value={openSheet}>
      {children}
      {request?.type === 'missing' && <MissingItemSheet item={request.item} isOpen={isOpen} onClose={onClose} />}
      {request?.type === 'remark' && (
        <RemarkSheet
          isOpen={isOpen}
          onClose={onClose}
          previousRemark={request.item.remarks ?? ''}
          placeholder={translate('screen.cart.remark_placeholder')}
          onSave={(remarks) => onSetItemRemarks({ cartItemId: request.item.id, remarks })}
        />
      )}
    </LineSheetsContext>
  );
}
