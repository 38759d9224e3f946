/*
 * Holds the selected value of a toggle group and shares it with the items through a context,
 * together with the colours and the way to change it. `useControllableState` gets the value, the
 * default and the callback, so the items needn't know whether the group is controlled.
 */
import type { ReactNode } from 'react';
import { CompositionColor } from '@/api/enums.generated';
import { useControllableState } from '@/hooks/useControllableState';
import { requiredContext } from '@/utils/requiredContext';

interface ToggleGroupContextValue {
  value: unknown;
  colorComposition: CompositionColor;
  onValueChange: (value: unknown) => void;
}

export interface ToggleGroupProps<Value> {
  /** Makes the group controlled: it shows this value and only reports what is pressed. */
  value?: Value;
  defaultValue?: Value;
  onValueChange?: (value: Value) => void;
  colorComposition?: CompositionColor;
  children?: ReactNode;
}

export const [ToggleGroupContext, useToggleGroup] = requiredContext<ToggleGroupContextValue>('ToggleGroupProvider');

export function ToggleGroupProvider<Value>({
  value: prop,
  defaultValue: defaultProp,
  onValueChange: onChange,
  colorComposition,
  children,
}: ToggleGroupProps<Value>) {
  const [value, setValue] = useControllableState({ prop, defaultProp, onChange });
  const { PRIMARY, SECONDARY } = CompositionColor;
  // Everything but `PRIMARY`, a missing composition included, becomes `SECONDARY`, so the items
  // needn't handle `undefined`.
  const group = {
    value,
    colorComposition: colorComposition === PRIMARY ? PRIMARY : SECONDARY,
    // The context doesn't know `Value`, so the compiler can't check this cast: the items must have
    // values of the group's type.
    onValueChange: (next: unknown) => setValue(next as Value),
  };
  return <ToggleGroupContext value={group}>{children}</ToggleGroupContext>;
}
