import { NavigationContext } from '@react-navigation/native';
import { use, useEffectEvent, useInsertionEffect, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { handleBackPress } from '@/platform/hardwareBack';
import type { LayerProps } from './types';

const topDialog = () => [...document.querySelectorAll('body > [data-layer=open]')].at(-1);

/** While a dialog is open, keyboard and screen reader reach only the topmost dialog and the snack bars. */
function updateInert() {
  const top = topDialog();
  for (const element of document.body.children) {
    const kind = (element as HTMLElement).dataset.layer;
    const isCovered = kind === 'closing' || (top !== undefined && element !== top && kind !== 'notice');
    element.toggleAttribute('inert', isCovered);
    if (isCovered) element.setAttribute('aria-hidden', 'true');
    else element.removeAttribute('aria-hidden');
  }
}

/** Renders its children above the whole page. They keep their React contexts. */
export function Portal({ onBack, isActive = true, label, children }: LayerProps) {
  const isDialog = onBack !== undefined;
  const isOpen = isDialog && isActive;
  const element = useRef<HTMLDivElement>(null);
  const opener = useRef<Element>(null);
  const goBack = useEffectEvent(() => onBack?.());
  const screen = use(NavigationContext);

  // An insertion effect runs before a field inside the dialog takes the focus.
  useInsertionEffect(() => {
    if (isOpen) opener.current = document.activeElement;
  }, [isOpen]);

  useLayoutEffect(() => {
    const dialog = element.current;
    if (!isOpen || !dialog) return;

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || topDialog() !== dialog) return;
      event.preventDefault();
      goBack();
    };
    updateInert();
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });
    // In the capture phase, because the text fields of React Native for Web don't let key events bubble.
    document.addEventListener('keydown', onKeyDown, true);

    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      const focused = document.activeElement;
      dialog.dataset.layer = 'closing';
      updateInert();
      const isFocusLost = focused === document.body || dialog.contains(focused);
      if (isFocusLost && opener.current instanceof HTMLElement) opener.current.focus({ preventScroll: true });
    };
  }, [isOpen]);

  useLayoutEffect(() => (isOpen ? handleBackPress(() => goBack(), screen) : undefined), [isOpen, screen]);

  return createPortal(
    <div
      ref={element}
      data-layer={!isDialog ? 'notice' : isOpen ? 'open' : 'closing'}
      {...(isDialog && { role: 'dialog', 'aria-modal': true, 'aria-label': label, tabIndex: -1 })}
      style={{
        position: 'fixed',
        inset: 0,
        zIndex: isDialog ? 0 : 1,
        display: 'flex',
        flexDirection: 'column',
        outline: 'none',
        pointerEvents: isOpen ? 'auto' : 'none',
      }}
    >
      {children}
    </div>,
    document.body,
  );
}
