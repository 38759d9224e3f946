import type { OptionPickerProps } from './types';

/** The browser's `select`, as an invisible layer over its parent, which shows the selected item. */
export const OptionPicker = ({ items, value, onChange, disabled, accessibilityLabel, testID }: OptionPickerProps) => (
  <select
    aria-label={accessibilityLabel}
    data-testid={testID}
    disabled={disabled}
    value={value}
    onChange={({ target }) => onChange(target.value)}
    style={invisible}
  >
    <option value="" />
    {items.map((item) => (
      <option key={item.value} value={item.value} style={{ color: 'initial' }}>
        {item.label}
      </option>
    ))}
  </select>
);

// Not by `opacity`, which would hide the focus ring too.
const invisible = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  appearance: 'none',
  border: 0,
  borderRadius: 'inherit',
  background: 'none',
  color: 'transparent',
  fontSize: 16,
} as const;
