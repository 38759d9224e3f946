/*
 * Puts a header, an optional description and the content into a sheet frame, and sees to it that a
 * close is reported once. A close by the shopper goes through `dismiss`, which reports at once; a
 * close by the owner, seen as `open` turning false, is reported by an effect shortly after. Both
 * paths share a ref that keeps the effect from repeating what `dismiss` has reported.
 */
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Container } from '@/components/Container/Container';
import { useAvailableHeight } from '@/hooks/useAvailableHeight';
import { keyFromData, translate } from '@/translations';
import { hideKeyboard } from './hideKeyboard';
import { ModalHeader, type ModalHeaderProps } from './ModalHeader';
import { ScrollView } from './parts';
import { SheetBody } from './SheetBody';
import { SheetFrame } from './SheetFrame';
import type { SheetFrameProps } from './types';

export interface BottomSheetProps extends Pick<ModalHeaderProps, 'title' | 'titleColor' | 'isClosable'> {
  open: boolean;
  /** Runs once each time the sheet closes, whether the shopper or the code closed it. */
  onClose: () => void;
  /** A translation key. */
  description?: string;
  /** Names a sheet without a title for screen readers. A translation key. */
  label?: string;
  snapPoints?: SheetFrameProps['snapPoints'];
  scrollable?: boolean;
  /** Fits the content instead of using the snap points. */
  enableDynamicSizing?: boolean;
  children?: ReactNode;
}

/** A sheet with fixed snap points. */
export function BottomSheet({
  open,
  onClose,
  title,
  label = title,
  titleColor,
  description,
  snapPoints = ['50%', '80%'],
  scrollable = false,
  isClosable = true,
  enableDynamicSizing = false,
  children,
}: BottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const maxHeight = useAvailableHeight();
  // Starts as true so that a sheet mounted closed reports nothing.
  const isCloseReported = useRef(true);
  // An effect event, so the timer runs the `onClose` of the latest render although the effect
  // depends on `open` alone.
  const reportClose = useEffectEvent(() => {
    isCloseReported.current = true;
    onClose();
  });

  useEffect(() => {
    if (open) isCloseReported.current = false;
    if (isCloseReported.current) return;
    // Reached on opening and on a close by the owner; after `dismiss` the check above has already
    // ended the run.
    hideKeyboard();
    if (open) return;
    const timer = setTimeout(reportClose, 32);
    // Reopening or unmounting within the 32 ms cancels the report.
    return () => clearTimeout(timer);
  }, [open]);

  const dismiss = () => {
    // Set before `onClose`, because the owner then turns `open` false and the effect must find
    // this close already reported.
    isCloseReported.current = true;
    hideKeyboard();
    onClose();
  };
  const body = <SheetBody description={description}>{children}</SheetBody>;

  return (
    <SheetFrame
      open={open}
      onDismiss={dismiss}
      isClosable={isClosable}
      snapPoints={enableDynamicSizing ? undefined : snapPoints}
      maxHeight={maxHeight}
      label={translate(keyFromData(label ?? ''))}
      header={
        <Container mt={enableDynamicSizing ? 't1' : 't5'} mb="t5">
          <ModalHeader title={title} titleColor={titleColor} isClosable={isClosable} onClose={dismiss} />
        </Container>
      }
    >
      <Container
        px={scrollable ? 't0' : 't5'}
        pb={enableDynamicSizing ? Math.max(50, bottom + 24) : undefined}
        flexShrink={1}
        flexGrow={enableDynamicSizing ? 0 : 1}
      >
        {scrollable ? (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingHorizontal: 20 }}>
            {body}
          </ScrollView>
        ) : (
          body
        )}
      </Container>
    </SheetFrame>
  );
}
