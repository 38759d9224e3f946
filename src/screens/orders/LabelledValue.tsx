import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import type { TranslationKey } from '@/translations';

/** A small label above its value. */
export const LabelledValue = ({
  label,
  value,
  ...containerProps
}: { label: TranslationKey; value: string } & ContainerProps) => (
  <Container {...containerProps}>
    <Text color="gray.600">{label}</Text>
    <Text raw fontSize="md" fontWeight="600">
      {value}
    </Text>
  </Container>
);
