export interface OptionPickerProps {
  items: readonly { label: string; value: string | number }[];
  /** An item's value as text; empty for none. */
  value: string;
  onChange: (value: string) => void;
  disabled?: boolean;
  accessibilityLabel: string;
  testID?: string;
}
