/*
 * Keeps whether the password is visible and shares it with the button at the end of the field.
 * `Input` takes that button as a component and not as an element, so the state reaches it through
 * a context: a press calls `toggle`, and the new state changes both the field and the icon.
 */
import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { IconButton } from '@/components/IconButton/IconButton';
import { Input, type InputProps } from '@/components/Input/Input';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

const [VisibilityContext, useVisibility] = requiredContext<{ isVisible: boolean; toggle: () => void }>(
  'PasswordInput',
  'useVisibility',
);

type PasswordInputProps<Values extends FieldValues> = InputProps<Values> & {
  /** Tells password managers whether to fill in the one they know or to offer a new one. */
  autoComplete: 'current-password' | 'new-password';
};

/** A password field with a button that shows or hides its text. */
export function PasswordInput<Values extends FieldValues>(props: PasswordInputProps<Values>) {
  // Hidden at first. Each field has its own state, so revealing a password doesn't reveal its
  // confirmation.
  const [isVisible, setIsVisible] = useState(false);
  // The caller's props come last and win over the settings here, even over `secureTextEntry` and
  // `SuffixComponent`, which the button depends on.
  return (
    <VisibilityContext value={{ isVisible, toggle: () => setIsVisible(!isVisible) }}>
      <Input
        secureTextEntry={!isVisible}
        SuffixComponent={PasswordVisibilityButton}
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        blurOnSubmit={false}
        {...props}
      />
    </VisibilityContext>
  );
}

/**
 * Defined outside `PasswordInput` to stay the same component between renders. One created inside
 * would be mounted anew each time.
 */
function PasswordVisibilityButton() {
  const { isVisible, toggle } = useVisibility();
  return (
    <IconButton
      mr={5}
      iconName={isVisible ? 'eye-slash' : 'eye'}
      iconType="regular"
      iconSize="2xl"
      iconColor="gray.600"
      accessibilityLabel={translate('accessibility.screen.auth.components.password_form.show_password')}
      aria-selected={isVisible}
      onPress={toggle}
    />
  );
}
