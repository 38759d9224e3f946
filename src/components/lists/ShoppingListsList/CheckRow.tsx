import { CheckboxBase } from '@/components/CheckboxBase/CheckboxBase';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import type { Color } from '@/theme';
import { translate } from '@/translations';

type CheckRowProps = Omit<TouchableProps, 'accessibilityLabel'> & { name: string; checked: boolean; markColor?: Color };

/** A row that is a checkbox as a whole: easy to hit, and a single stop for keyboards and screen readers. */
export const CheckRow = ({ name, checked, markColor, children, ...props }: CheckRowProps) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={translate('accessibility.component.checkbox.label', { name })}
    aria-checked={checked}
    flexDirection="row"
    alignItems="center"
    gap="t4"
    minHeight={44}
    py="t2"
    {...props}
  >
    <CheckboxBase checked={checked} iconSize={10} iconColor={markColor} checkedBorderColor={markColor} />
    {children}
  </Touchable>
);
