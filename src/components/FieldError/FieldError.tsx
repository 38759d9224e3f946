import { CompositionColor } from '@/api/enums.generated';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { ErrorWrapper } from './ErrorWrapper';

interface FieldErrorProps extends ContainerProps {
  /** A translation key, or a text that is already translated. */
  message?: string;
  /** The colour scheme of the field's label. On a coloured screen the text needs a white box. */
  labelColorScheme?: CompositionColor;
}

/** The error message of a field. Its live region is always mounted, so that screen readers announce new text. */
export const FieldError = ({
  message,
  labelColorScheme = CompositionColor.MINIMAL,
  testID,
  ...props
}: FieldErrorProps) => (
  <Container aria-live="polite" {...props}>
    {message ? (
      <ErrorWrapper customBackground={labelColorScheme !== CompositionColor.MINIMAL}>
        <Text testID={testID} fontWeight="500" color="danger.color">
          {message}
        </Text>
      </ErrorWrapper>
    ) : null}
  </Container>
);
