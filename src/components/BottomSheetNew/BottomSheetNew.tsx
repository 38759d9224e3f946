import { useEffect, type ReactNode, type RefObject } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hideKeyboard } from '@/components/BottomSheet/hideKeyboard';
import { ModalHeader, type ModalHeaderProps } from '@/components/BottomSheet/ModalHeader';
import { SheetBody } from '@/components/BottomSheet/SheetBody';
import { SheetFrame } from '@/components/BottomSheet/SheetFrame';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { useAvailableHeight } from '@/hooks/useAvailableHeight';
import { keyFromData, translate } from '@/translations';

export { Input, List, ScrollView } from '@/components/BottomSheet/parts';

export interface BottomSheetNewProps extends ModalHeaderProps {
  open: boolean;
  /** Called when the shopper dismisses the sheet. The parent then has to set `open` to false. */
  onClose?: () => void;
  /** A translation key. */
  description?: string;
  /** Names a sheet without a title for screen readers. A translation key. */
  label?: string;
  containerPx?: ContainerProps['px'];
  /** The field to focus once the sheet is open. */
  autoFocusInputRef?: RefObject<{ focus: () => void } | null>;
  onHeaderHeightChange?: (height: number) => void;
  /** Whether the sheet can be dragged by its handle. */
  enableHandlePanningGesture?: boolean;
  children?: ReactNode;
}

/** A sheet that fits its content. */
export function BottomSheetNew({
  open,
  onClose,
  title,
  label = title,
  titleColor,
  titleAlign,
  titleSize,
  description,
  isClosable = true,
  containerPx = 't5',
  autoFocusInputRef,
  onHeaderHeightChange,
  enableHandlePanningGesture = true,
  children,
}: BottomSheetNewProps) {
  const { bottom } = useSafeAreaInsets();
  const maxHeight = useAvailableHeight(0);
  const keepsKeyboard = autoFocusInputRef !== undefined;

  useEffect(() => {
    if (open && !keepsKeyboard) hideKeyboard();
  }, [open, keepsKeyboard]);

  return (
    <SheetFrame
      open={open}
      onDismiss={() => onClose?.()}
      isClosable={isClosable}
      onOpened={() => autoFocusInputRef?.current?.focus()}
      maxHeight={maxHeight}
      isHandleActive={enableHandlePanningGesture}
      label={translate(keyFromData(label ?? ''))}
      header={
        <Container
          mt="t1"
          mb="t5"
          onLayout={({ nativeEvent }) => onHeaderHeightChange?.(Math.round(nativeEvent.layout.height) + 80)}
        >
          <ModalHeader {...{ title, titleColor, titleAlign, titleSize, isClosable, onClose }} />
        </Container>
      }
    >
      <Container px={containerPx} pb={Math.max(50, bottom + 24)} flexShrink={1}>
        <SheetBody description={description}>{children}</SheetBody>
      </Container>
    </SheetFrame>
  );
}
