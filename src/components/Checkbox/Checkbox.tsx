/*
 * Connects `CheckboxBase` to a field of a `react-hook-form` form. The field's value is the one
 * source of the checked state, so nothing is stored here. Presses on the row and on the box both
 * end in `toggle`, which writes to the form and then tells the caller. The field's error comes
 * back through `fieldState`.
 */
import type { ReactNode } from 'react';
import { useController, type Control, type FieldPath, type FieldValues } from 'react-hook-form';
import type { CompositionColor } from '@/api/enums.generated';
import { CheckboxBase } from '@/components/CheckboxBase/CheckboxBase';
import { Container } from '@/components/Container/Container';
import { FieldError } from '@/components/FieldError/FieldError';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { BoxStyleProps } from '@/theme';
import { translate, type TranslationKey } from '@/translations';

interface CheckboxProps<Values extends FieldValues> {
  name: FieldPath<Values>;
  control: Control<Values, any, any>;
  /**
   * Shown beside the box, and also part of its default accessible name.
   */
  label?: TranslationKey;
  /** Rendered after the label. */
  children?: ReactNode;
  /**
   * Called with the new value after a press. Changes that the form makes by itself, such as a
   * reset, don't call it.
   */
  onValueChange?: (checked: boolean) => void;
  ContainerProps?: BoxStyleProps;
  /**
   * By default built from the translated label, or from `name` when there is no label.
   */
  accessibilityLabel?: string;
  /**
   * Goes to the box, not the row. The default for a field named 'terms' is 'select-terms'.
   */
  testID?: string;
  /** Ignores presses. */
  readOnly?: boolean;
  /**
   * Without it an error in the field stays hidden.
   */
  showError?: boolean;
  labelColorScheme?: CompositionColor;
}

/** A form's checkbox. A press anywhere on its row toggles it. */
export function Checkbox<Values extends FieldValues>({
  name,
  control,
  label,
  children,
  onValueChange,
  ContainerProps,
  accessibilityLabel = translate('accessibility.component.checkbox.label', { name: translate(label) || name }),
  testID,
  readOnly = false,
  showError = false,
  labelColorScheme,
}: CheckboxProps<Values>) {
  const { field, fieldState } = useController({ name, control });
  // A field that has no value yet counts as unchecked.
  const checked = Boolean(field.value);

  // Handles both the row and the box, so `readOnly` is enforced here for the two of them.
  const toggle = () => {
    if (readOnly) return;
    // The form is updated first, so that `onValueChange` runs after the field has been given its
    // new value.
    field.onChange(!checked);
    onValueChange?.(!checked);
  };

  return (
    // For touch and mouse only. Keyboards and screen readers use the box itself, and any control beside it.
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole={undefined}
      accessible={false}
      tabIndex={-1}
      onPress={toggle}
    >
      <Container flexDirection="row" alignItems="center" gap="t2" minHeight={44} {...ContainerProps}>
        <CheckboxBase
          checked={checked}
          onChange={toggle}
          iconSize={10}
          accessibilityLabel={accessibilityLabel}
          testID={testID ?? `select-${name}`}
        />
        {label && (
          <Text aria-hidden fontSize="md" fontWeight="600" flexShrink={1} colorScheme={labelColorScheme}>
            {label}
          </Text>
        )}
        {children}
      </Container>
      {showError && <FieldError message={fieldState.error?.message} labelColorScheme={labelColorScheme} />}
    </Touchable>
  );
}
