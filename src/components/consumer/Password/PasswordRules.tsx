/*
 * Turns a single translated text into a list with a bullet before each rule.
 */
import type { CompositionColor } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';

/** The rules for a new password. */
export function PasswordRules({ colorScheme }: { colorScheme?: CompositionColor }) {
  // The text "a; b" gives the lines "• a;" and "• b". Splitting removes the semicolons, so they're
  // put back after all rules but the last.
  const rules = translate('common.password_forms.new_password.rules').split(';');
  return (
    <Container mb="t5" gap="t1">
      {rules.map((rule, index) => (
        <Text key={rule} raw colorScheme={colorScheme}>
          {`**•** ${rule.trim()}${index < rules.length - 1 ? ';' : ''}`}
        </Text>
      ))}
    </Container>
  );
}
