/*
 * Draws six boxes from one form value and lays a single transparent text input over them, which
 * takes the typing, pasting and presses. Text goes through `change`, which stores up to six digits
 * in the form; the value then comes back as `code` and fills the boxes. A press goes through
 * `clearFrom`, which turns its distance from the left into a cell and cuts the code there.
 */
import { useId, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useController, type Control, type FieldPath, type FieldValues } from 'react-hook-form';
import { Container } from '@/components/Container/Container';
import { errorProps } from '@/components/FieldError/errorProps';
import { FieldError } from '@/components/FieldError/FieldError';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { masks } from '@/utils/masks';
import { Cursor } from './Cursor';
import { onPressAt } from './onPressAt';

const LENGTH = 6;
const cells = Array.from({ length: LENGTH }, (_, index) => index);

interface ConfirmationCodeProps<Values extends FieldValues> {
  name: FieldPath<Values>;
  control: Control<Values, any, any>;
}

/** For a code that was sent to the shopper: a single field that looks like six cells. */
export function ConfirmationCode<Values extends FieldValues>({ name, control }: ConfirmationCodeProps<Values>) {
  const { field, fieldState } = useController({ name, control });
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInput>(null);
  // Hands the text input to the form, so that react-hook-form can focus it when validation fails,
  // while `input` stays available for the blur in `change`.
  useImperativeHandle(field.ref, () => input.current!, []);
  const [width, setWidth] = useState(0);
  const errorId = useId();

  const code: string = field.value ?? '';
  const message = fieldState.error?.message;

  const change = (text: string) => {
    // Filters before cutting, so that separators don't use up places: "123 456" gives "123456",
    // while cutting first would lose the 6.
    const digits = masks.onlyNumbers(text).slice(0, LENGTH);
    field.onChange(digits);
    // Leaves the field only when this change completes the code. If it was already full, as when a
    // seventh digit is typed, the focus stays.
    if (digits.length === LENGTH && code.length < LENGTH) input.current?.blur();
  };
  const clearFrom = (x: number) => {
    // At a width of 360, a press at 90 gives 1.5 and so cell 1, which cuts "1234" to "1". Before
    // the row is measured the width is 0 and the result is Infinity or NaN, which fails the
    // comparison below, so nothing is cleared.
    const cell = Math.floor((x / width) * LENGTH);
    if (cell < code.length) field.onChange(code.slice(0, cell));
  };

  return (
    <Container>
      <Container
        flexDirection="row"
        justifyContent="space-between"
        maxWidth={360}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {cells.map((cell) => (
          <Container
            key={cell}
            aria-hidden
            width={45}
            flexShrink={1}
            height={58}
            alignItems="center"
            justifyContent="center"
            borderWidth={2}
            borderRadius={16}
            borderColor={message ? 'danger.color' : 'gray.200'}
          >
            {isFocused && cell === code.length ? (
              <Cursor />
            ) : (
              <Text raw allowFontScaling={false} fontSize="3xl" fontWeight="500">
                {code[cell]}
              </Text>
            )}
          </Container>
        ))}
        {/* Above the cells, so that a code can be pasted into them. */}
        <TextInput
          {...errorProps(errorId, message)}
          {...onPressAt(clearFrom)}
          ref={input}
          testID="recoveryTokenInput"
          accessibilityLabel={translate('accessibility.component.forget_password.recovery_methods.token_input')}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          caretHidden
          value={code}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            setIsFocused(false);
            // The form needs the blur as well, to mark the field as touched.
            field.onBlur();
          }}
          // While the code is incomplete, `Cursor` shows the focus in place of the outline.
          style={[styles.field, code.length < LENGTH && { outlineStyle: 'solid', outlineWidth: 0 }]}
        />
      </Container>
      <FieldError nativeID={errorId} message={message} mt={message ? 't2' : 't0'} />
    </Container>
  );
}

const styles = StyleSheet.create({
  field: { ...StyleSheet.absoluteFill, color: 'transparent', fontSize: 16, borderRadius: 16 },
});
