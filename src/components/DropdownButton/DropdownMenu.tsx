/*
 * Lays the menu over the screen and places it by the button that opened it. Two measurements have
 * to arrive first: the button's frame from `useWindowFrame` and the menu's own size from
 * `onLayout`. Until then the menu is mounted but transparent; `placeMenu` then turns both into a
 * position. The overlay, the layer's `onBack` and each option close it through `onCloseDropdown`.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Layer } from '@/components/Layer/Layer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useWindowFrame } from '@/hooks/useWindowFrame';
import { useDropdownButton } from './DropdownButtonProvider';
import { placeMenu, type Size } from './placeMenu';

/** The open menu, above everything. */
export function DropdownMenu({ label }: { label: string }) {
  const { menuOptions, buttonRef, toRight = false, isHeader = false, onCloseDropdown } = useDropdownButton();
  const window = useWindowDimensions();
  const button = useWindowFrame(buttonRef);
  const [size, setSize] = useState<Size>();

  // Stays falsy while either measurement is missing, and the fallback below lays the menu out at
  // the top to be measured.
  const position = button && size && placeMenu(button, size, window, { toRight, isHeader });
  // The menu lies inside the overlay's `Pressable`, so a press on its padding closes it as well.
  return (
    <Layer label={label} onBack={onCloseDropdown}>
      {/* Not for screen readers and keyboards: they have Escape, the back button and the options. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID="dropdownOverlay"
        style={[StyleSheet.absoluteFill, styles.overlay]}
        onPress={onCloseDropdown}
      >
        <Container
          position="absolute"
          top={position?.y ?? 0}
          left={position?.left}
          right={position?.right}
          maxWidth={window.width - 16}
          py="t2"
          bg="white"
          borderRadius={8}
          style={[styles.shadow, !position && styles.unmeasured]}
          onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        >
          {menuOptions.map(({ label, onClick, hideOption }, index) =>
            hideOption ? null : (
              <Touchable
                key={index}
                accessibilityLabel={undefined}
                py="t3"
                px="t6"
                onPress={() => {
                  // The action runs before the menu closes, so if it throws, the menu stays open.
                  onClick();
                  onCloseDropdown();
                }}
              >
                <Text fontWeight="500" lineHeight={16} color="gray.500">
                  {label}
                </Text>
              </Touchable>
            ),
          )}
        </Container>
      </Pressable>
    </Layer>
  );
}

/**
 * On the web a `Pressable` gets a pointer cursor, which `overlay` undoes because it covers the
 * whole layer.
 */
const styles = StyleSheet.create({
  overlay: { cursor: 'auto' },
  shadow: { boxShadow: '0 4px 8px rgba(0, 0, 0, 0.08)' },
  // Invisible until it has been measured, because its position depends on its size.
  unmeasured: { opacity: 0 },
});
