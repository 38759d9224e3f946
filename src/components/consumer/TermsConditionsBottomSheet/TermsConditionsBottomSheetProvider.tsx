import { useEffect, useRef, useState, type ReactNode } from 'react';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

export interface TermsConditionsProps {
  /** HTML or plain text. The sheet stays closed until there is some. */
  content?: string | null;
  /** Opens the sheet, each time it becomes true. */
  hasTermsToAccept?: boolean;
  /** Whether the shopper has to answer. */
  agreementRequired?: boolean;
  /** Called when the shopper accepts. */
  action?: () => void;
  /** Called when the shopper rejects the terms or closes the sheet. */
  rejectAction?: () => void;
  /** Runs whenever the sheet closes. */
  onClose?: () => void;
}

function useTermsConditions({
  content,
  hasTermsToAccept = false,
  agreementRequired = true,
  action,
  rejectAction,
  onClose,
}: TermsConditionsProps) {
  const [isOpen, setIsOpen] = useState(hasTermsToAccept);
  const [hadTerms, setHadTerms] = useState(hasTermsToAccept);
  if (hasTermsToAccept !== hadTerms) {
    setHadTerms(hasTermsToAccept);
    if (hasTermsToAccept) setIsOpen(true);
  }
  // A new text counts as unread.
  const [readContent, setReadContent] = useState<typeof content>();

  // Two quick presses count as one answer.
  const isAnswered = useRef(false);
  useEffect(() => {
    isAnswered.current = !isOpen;
  }, [isOpen]);

  const answer = (callback?: () => void) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    callback?.();
    onClose?.();
    setIsOpen(false);
  };
  const reject = () => answer(rejectAction);

  return {
    showTermsConditionsBottomSheet: isOpen,
    onCloseTermsConditionsBottomSheet: reject,
    handleRejectTerms: reject,
    handleAcceptTerms: () => answer(action),
    agreementTerms: content,
    agreementTermsTitle: translate('screen.home.terms_condiction_title'),
    agreementTermstextButton: translate(
      agreementRequired ? 'screen.home.terms_condiction_confirm' : 'screen.home.close_terms_condiction',
    ),
    agreementRequired,
    showRejectButton: rejectAction !== undefined,
    showAceptButton: Boolean(content) && readContent === content,
    handleShowAceptButton: () => setReadContent(content),
  };
}

export const [TermsConditionsContext, useTermsConditionsBottomSheet] = requiredContext<
  ReturnType<typeof useTermsConditions>
>('TermsConditionsBottomSheetProvider');

export function TermsConditionsBottomSheetProvider({
  children,
  ...props
}: TermsConditionsProps & { children: ReactNode }) {
  return <TermsConditionsContext value={useTermsConditions(props)}>{children}</TermsConditionsContext>;
}
