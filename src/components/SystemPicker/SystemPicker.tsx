import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Touchable } from '@/components/Touchable/Touchable';
import type { SystemPickerProps } from './types';

// Android's picker opens its own list. On iOS it's a wheel, which needs a sheet around it.
const isWheel = Platform.OS === 'ios';

/** The native picker, as an invisible layer over its parent, which shows the selected item. */
export function SystemPicker({
  items,
  value,
  onChange,
  disabled = false,
  accessibilityLabel,
  testID,
}: SystemPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const picker = (
    <Picker
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      enabled={!disabled}
      selectedValue={value}
      onValueChange={(selected) => onChange(selected)}
    >
      {[{ label: '', value: '' }, ...items].map((item) => (
        <Picker.Item key={item.value} label={item.label} value={String(item.value)} color="black" />
      ))}
    </Picker>
  );

  // TalkBack skips whatever is fully transparent.
  if (!isWheel) return <Container style={[StyleSheet.absoluteFill, { opacity: 0.01 }]}>{picker}</Container>;
  return (
    <>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: items.find((item) => String(item.value) === value)?.label }}
        disabled={disabled}
        style={StyleSheet.absoluteFill}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheetNew open={isOpen} title={accessibilityLabel} onClose={() => setIsOpen(false)}>
        {isOpen && picker}
        <Button onPress={() => setIsOpen(false)}>component.button.ok</Button>
      </BottomSheetNew>
    </>
  );
}
