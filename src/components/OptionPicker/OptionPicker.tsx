import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { BottomSheetNew, List } from '@/components/BottomSheetNew/BottomSheetNew';
import { ListItem } from '@/components/ListItem/ListItem';
import { RadioRow } from '@/components/RadioRow/RadioRow';
import { Touchable } from '@/components/Touchable/Touchable';
import type { OptionPickerProps } from './types';

/** As much as fits into a row. */
const twoLines = { fontSize: 'md', numberOfLines: 2 } as const;

type Option = OptionPickerProps['items'][number];

/** An invisible layer over its parent, which shows the selected item. Pressing it opens a sheet with all of them. */
export function OptionPicker({ items, value, onChange, disabled, accessibilityLabel, testID }: OptionPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { height, fontScale } = useWindowDimensions();
  // All rows have this height, so that a shopper can fling through hundreds of cities before they are rendered.
  const rowHeight = 48 * Math.max(1, fontScale);
  const hasValue = value !== '';
  const close = () => setIsOpen(false);
  const choose = (chosen: string) => {
    // As in browsers, choosing the selected item again is no change.
    if (chosen !== value) onChange(chosen);
    close();
  };

  return (
    <>
      <Touchable
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: items.find((item) => String(item.value) === value)?.label }}
        disabled={disabled}
        style={StyleSheet.absoluteFill}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheetNew open={isOpen} title={accessibilityLabel} onClose={close}>
        <List
          data={items}
          style={{ maxHeight: height / 2 }}
          keyExtractor={(item: Option) => String(item.value)}
          ListHeaderComponent={
            hasValue ? (
              <ListItem
                height={rowHeight}
                title="component.button.clear"
                titleProps={twoLines}
                onPress={() => choose('')}
              />
            ) : null
          }
          getItemLayout={(_, index) => ({
            index,
            length: rowHeight,
            offset: rowHeight * (hasValue ? index + 1 : index),
          })}
          renderItem={({ item }: { item: Option }) => (
            <RadioRow
              raw
              height={rowHeight}
              title={item.label}
              titleProps={twoLines}
              checked={String(item.value) === value}
              onPress={() => choose(String(item.value))}
            />
          )}
        />
      </BottomSheetNew>
    </>
  );
}
