/*
 * Opens a bubble next to a trigger. The root owns the open state and a ref to the trigger, and
 * shares both through a context, so the trigger and the content must be inside it. A press on the
 * trigger sets the state, which mounts the bubble. The bubble takes the trigger's frame and its
 * own measured size, and `placeBubble` turns them into a position. A press on the overlay or going
 * back resets the state and unmounts it.
 */
import { useRef, useState, type ReactNode, type RefObject } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, type View } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import type { IconType } from '@/components/AwesomeIcon/glyphs';
import { Container } from '@/components/Container/Container';
import { Layer } from '@/components/Layer/Layer';
import { Touchable } from '@/components/Touchable/Touchable';
import { useWindowFrame } from '@/hooks/useWindowFrame';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';
import { placeBubble, type Size } from './placeBubble';

const [TooltipContext, useTooltip] = requiredContext<{
  isOpen: boolean;
  onOpenDropdown: () => void;
  onCloseDropdown: () => void;
  /**
   * The trigger attaches it and the bubble measures through it: without it the bubble would have
   * no frame to be placed by and would stay invisible.
   */
  buttonRef: RefObject<View | null>;
}>('TooltipRoot');

function TooltipRoot({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const buttonRef = useRef<View>(null);
  const onOpenDropdown = () => setIsOpen(true);
  const onCloseDropdown = () => setIsOpen(false);
  return <TooltipContext value={{ isOpen, onOpenDropdown, onCloseDropdown, buttonRef }}>{children}</TooltipContext>;
}

interface TriggerProps {
  /** Uses the children as the trigger instead of an icon button. */
  asChild?: boolean;
  children?: ReactNode;
  iconName?: string;
  iconType?: IconType;
  size?: 'sm' | 'lg';
  accessibilityLabel?: string;
}

/**
 * With `asChild` the children bring their own look, but they're still wrapped in the `Touchable`,
 * which takes the press and carries the ref.
 */
function TooltipTrigger({
  asChild,
  children,
  iconName = 'ellipsis-vertical',
  iconType = 'solid',
  size = 'lg',
  accessibilityLabel,
}: TriggerProps) {
  const { isOpen, onOpenDropdown, buttonRef } = useTooltip();
  // The small button is 28 wide, and the `hitSlop` of 8 on either side makes that 28 + 2 × 8 = 44,
  // just the touch target that `Touchable` asks for.
  const button = {
    size: size === 'lg' ? 48 : 28,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: isOpen ? 'gray.200' : 'gray.100',
    bg: isOpen ? 'gray.200' : 'white',
  } as const;

  return (
    <Touchable
      ref={buttonRef}
      testID="tooltip"
      accessibilityLabel={accessibilityLabel ?? translate('accessibility.component.tooltip.open')}
      aria-expanded={isOpen}
      alignItems="center"
      justifyContent="center"
      hitSlop={8}
      {...(!asChild && button)}
      onPress={onOpenDropdown}
    >
      {asChild ? (
        children
      ) : (
        <AwesomeIcon icon={iconName} type={iconType} size={size === 'lg' ? '2xl' : 'sm'} color="gray.600" />
      )}
    </Touchable>
  );
}

function TooltipContent({ children }: { children: ReactNode }) {
  // The bubble is unmounted while closed, so its measured size is dropped and the next opening
  // measures afresh.
  return useTooltip().isOpen ? <Bubble>{children}</Bubble> : null;
}

function Bubble({ children }: { children: ReactNode }) {
  const { onCloseDropdown, buttonRef } = useTooltip();
  const window = useWindowDimensions();
  const trigger = useWindowFrame(buttonRef);
  // Undefined until the first layout. A later layout, for example after the content has changed,
  // sets it again and so moves the bubble.
  const [size, setSize] = useState<Size>();

  // Invisible until it has been measured, because its position depends on its size.
  const position = trigger && size ? placeBubble(trigger, size, window.width) : { opacity: 0 };
  // The position is in window coordinates, so the layer has to start at the window's corner. The
  // bubble lies inside the overlay's `Pressable`, so a tap on its plain content closes it too.
  // It's at most half as wide as the window: 195 in one of 390.
  return (
    <Layer label={translate('accessibility.component.tooltip.open')} onBack={onCloseDropdown}>
      <Pressable testID="tooltipOverlay" style={StyleSheet.absoluteFill} onPress={onCloseDropdown}>
        <Container
          position="absolute"
          {...position}
          maxWidth={window.width / 2}
          px="t3"
          py="t2"
          bg="white"
          borderRadius={4}
          style={styles.shadow}
          onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        >
          {children}
        </Container>
      </Pressable>
    </Layer>
  );
}

/** A bubble that a tap opens and the next one closes: `Root` around one `Trigger` and one `Content`. */
export const Tooltip = { Root: TooltipRoot, Trigger: TooltipTrigger, Content: TooltipContent };

const styles = StyleSheet.create({ shadow: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)' } });
