import type { SystemPickerProps } from './types';

/** The browser's way to choose one of many. It lies unseen over its parent, which draws the choice. */
export const SystemPicker = ({ items, value, onChange, disabled, accessibilityLabel, testID }: SystemPickerProps) => (
  <select
    aria-label={accessibilityLabel}
    data-testid={testID}
    disabled={disabled}
    value={value}
    onChange={({ target }) => onChange(target.value)}
    style={unseen}
  >
    <option value="" />
    {items.map((item) => (
      <option key={item.value} value={item.value} style={{ color: 'initial' }}>
        {item.label}
      </option>
    ))}
  </select>
);

// Not by its opacity, which would take the ring of the keyboard's focus too.
const unseen = {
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
