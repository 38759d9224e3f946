/*
 * Connects one text field to a react-hook-form control. The shown text comes from the form: each
 * change passes the length check in `change`, then `store` runs it through `textToStore`, hands
 * the result to the form and then to the caller, and the next render shows it. Label, error,
 * suffix and character counter are drawn around the field from the same form state. Inside a sheet
 * the sheet's own input component replaces `TextInput`.
 */
import { useId, useImperativeHandle, useRef, type ComponentType, type Ref, type RefObject } from 'react';
import { ActivityIndicator, TextInput, type TextInputProps } from 'react-native';
import { useController, type Control, type FieldPath, type FieldValues } from 'react-hook-form';
import { CompositionColor } from '@/api/enums.generated';
import { Input as SheetInput } from '@/components/BottomSheet/parts';
import { Container } from '@/components/Container/Container';
import { errorProps } from '@/components/FieldError/errorProps';
import { FieldError } from '@/components/FieldError/FieldError';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text } from '@/components/Text/Text';
import { splitKitStyle, useTheme, type KitStyleProps } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { afterPress } from './afterPress';
import { autoCompleteName } from './autoCompleteName';
import { canEditWords } from './canEditWords';
import { keepCaret } from './keepCaret';
import { labelText } from './labelText';
import { textToStore, type InputMask } from './textToStore';

export interface InputHandle {
  focus: () => void;
  blur: () => void;
}

/**
 * `value` and `defaultValue` are left out because the form owns the text. Kit style props replace
 * the React Native props of the same name.
 */
export type InputProps<Values extends FieldValues> = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'style' | keyof KitStyleProps
> &
  KitStyleProps & {
    /** If it's given, the form can't focus the field. */
    ref?: Ref<InputHandle>;
    /**
     * Also the default `testID`, and what screen readers get if there is no label at all.
     */
    name: FieldPath<Values>;
    control: Control<Values, any, any>;
    label?: TranslationKey | '';
    /**
     * Only marks the label and sets `aria-required`; it doesn't validate anything.
     */
    required?: boolean;
    labelColorScheme?: CompositionColor;
    mask?: InputMask;
    /** Called with the text as the form stores it. */
    onChangeText?: (text: string) => void;
    /** For a field inside a sheet. */
    bottomSheet?: boolean;
    /** Enforced only in a sheet; elsewhere the form's validation reports it. */
    maxLength?: number;
    /**
     * Counts the stored text, so characters that a mask adds count too.
     */
    characterCount?: boolean;
    /**
     * The button shows only while the field is editable and not empty, and gives way to `loading`
     * and `SuffixComponent`.
     */
    canClear?: boolean;
    loading?: boolean;
    SuffixComponent?: ComponentType;
    /** Shown between the error and the counter. */
    AfterComponent?: ComponentType;
    /** Removes accents and digits. */
    removeAccents?: boolean;
    /**
     * False hides only the message: the border still takes the error colour.
     */
    showError?: boolean;
    ContainerProps?: KitStyleProps;
    ErrorContainerProps?: KitStyleProps;
  };

/** A text field that always shows the form's value. */
export function Input<Values extends FieldValues>({
  ref,
  name,
  control,
  label = '',
  required = false,
  labelColorScheme = CompositionColor.MINIMAL,
  mask,
  onChange,
  onBlur,
  onChangeText,
  bottomSheet = false,
  maxLength,
  characterCount = false,
  canClear = false,
  loading = false,
  SuffixComponent,
  AfterComponent,
  removeAccents = false,
  showError = true,
  ContainerProps,
  ErrorContainerProps,
  testID = name,
  accessibilityLabel,
  editable = true,
  multiline = false,
  autoComplete,
  ...props
}: InputProps<Values>) {
  const theme = useTheme();
  const { field, fieldState } = useController({ name, control });
  const input = useRef<TextInput>(null);
  // With a caller's `ref`, `field.ref` never receives the input, which is why the form can't focus
  // it then.
  useImperativeHandle(ref ?? field.ref, () => input.current!, []);
  const errorId = useId();
  // `rest` is spread before most of the field's own props, so a caller can replace the placeholder
  // colour but not, for example, the value handling.
  const { style: fieldStyle, rest } = splitKitStyle(props, theme);

  // A null or undefined form value becomes an empty text, which keeps the field controlled and
  // `value.length` usable.
  const value: string = field.value ?? '';
  const message = fieldState.error?.message;
  const shownLabel = labelText(translate(label || undefined), required);
  // Screen readers get the label without its trailing marks: "Nome*:" is announced as "Nome".
  const spokenLabel = accessibilityLabel || shownLabel.replace(/[*:]+$/, '');
  // With `canClear` the room is reserved even while the button is hidden, so the text area doesn't
  // change width when the first character is typed.
  const hasSuffix = loading || SuffixComponent !== undefined || canClear;

  const store = (text: string) => {
    // `previous` is the text of the last render, which a mask can compare with the new one. Where
    // `canEditWords` is false, on Android, accents and digits stay in the stored text.
    const next = textToStore(text, { previous: value, mask, removeAccents: removeAccents && canEditWords() });
    // The form is updated first, so a caller's `onChangeText` already finds the new value there.
    field.onChange(next);
    onChangeText?.(next);
  };
  // A text that was too long from the start can still be made shorter.
  const isTooLong = ({ length }: string) => bottomSheet && maxLength && length > maxLength && length > value.length;
  // Example in a sheet with `maxLength` 5 and the value "abc": pasting " abcde " gives 7
  // characters, trimming leaves 5, and "abcde" is stored.
  const change = (changed: string) => {
    // A pasted text may have spaces around it.
    const text = isTooLong(changed) ? changed.trim() : changed;
    // A text that is still too long is dropped whole, not cut, and the field keeps its previous
    // value. With a limit of 5 and a value of 8 characters, deleting one is accepted, as 7 isn't
    // more than 8.
    if (!isTooLong(text)) store(text);
  };

  const Field = bottomSheet ? SheetInput : TextInput;

  return (
    <Container mb="t5" {...ContainerProps}>
      {shownLabel ? (
        <Text
          raw
          testID={`${testID}Label`}
          fontWeight="600"
          mb="t1"
          colorScheme={labelColorScheme}
          color={editable ? undefined : 'gray.500'}
        >
          {shownLabel}
        </Text>
      ) : null}

      <Container justifyContent="center">
        <Field
          placeholderTextColor={theme.colors.gray[600]}
          // iOS puts this button above a number pad, by default with an English label.
          inputAccessoryViewButtonLabel={translate('component.button.ok')}
          {...rest}
          {...errorProps(errorId, message)}
          {...{ 'aria-required': required }}
          ref={input as RefObject<any>}
          testID={testID}
          accessibilityLabel={spokenLabel || name}
          editable={editable}
          multiline={multiline}
          autoComplete={autoCompleteName(autoComplete)}
          value={value}
          onBlur={(event) => {
            // Only the form's handler waits for the end of a press, since it may bring up an error
            // message that moves the layout. The caller's `onBlur` runs at once.
            afterPress(field.onBlur);
            onBlur?.(event);
          }}
          onChange={(event) => {
            // Must read the text and caret as typed, before the masked value is written back to
            // the field.
            keepCaret(event);
            onChange?.(event);
          }}
          onChangeText={change}
          style={[
            {
              width: '100%',
              minHeight: 48,
              paddingVertical: 10,
              paddingLeft: 16,
              paddingRight: hasSuffix ? 36 : 16,
              borderWidth: 1,
              borderRadius: 8,
              borderColor: message ? theme.input.borderErrorColor : theme.input.borderColor,
              backgroundColor: theme.colors.white,
              color: theme.colors.gray[editable ? 800 : 400],
              fontFamily: theme.fonts.text.family,
              fontSize: theme.fontSizes.md,
              fontWeight: '400',
              textAlignVertical: multiline ? 'top' : 'center',
            },
            fieldStyle,
          ]}
        />
        <Container position="absolute" right={0} width={40} alignItems="center">
          {loading ? (
            <ActivityIndicator
              size="small"
              testID={`${testID}Loading`}
              color={theme.colors.client.primary.backgroundColor}
            />
          ) : SuffixComponent ? (
            <SuffixComponent />
          ) : canClear && editable && value ? (
            <IconButton
              iconName="xmark"
              iconSize="lg"
              iconColor="gray.600"
              testID={`${testID}-clear`}
              accessibilityLabel={
                spokenLabel ? `${translate('component.button.clear')} ${spokenLabel}` : `${testID}-clear`
              }
              onPress={() => {
                // Skips the length check but still goes through the mask, and calls `onChangeText`
                // with the result.
                store('');
                // In browsers pressing the button takes the focus from the field, so it's given
                // back for typing to go on.
                input.current?.focus();
              }}
            />
          ) : null}
        </Container>
      </Container>

      <Container flexDirection="row" justifyContent="space-between" gap="t2">
        <FieldError
          nativeID={errorId}
          testID={`${testID}Error`}
          message={showError ? message : undefined}
          labelColorScheme={labelColorScheme}
          flexShrink={1}
          mt={showError && message ? 't1' : 't0'}
          {...ErrorContainerProps}
        />
        {AfterComponent && <AfterComponent />}
        {characterCount && (
          <Text
            i18nProps={{ quantity: value.length, maxQuantity: maxLength }}
            fontSize="xs"
            color="gray.600"
            textAlign="right"
            mt="t1"
            ml="t/auto"
          >
            component.input.charactersCount
          </Text>
        )}
      </Container>
    </Container>
  );
}
