/*
 * Formats the day once and stacks the two halves of the result, with a border on the right.
 */
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { dateHelper } from '@/utils/dateHelper';

/** A day (yyyy-MM-dd) at the start of a row: "SEX" over "15.03". */
export function DayColumn({ day }: { day: string }) {
  // Relies on the single space in the pattern: "SEX 15.03" splits into "SEX" and "15.03", and a
  // further space would cut the date short.
  const [weekday, date] = dateHelper.convert(day, undefined, 'EEEEEE dd.MM').toUpperCase().split(' ');
  return (
    <Container
      minWidth={52}
      pr="t3"
      alignItems="center"
      justifyContent="center"
      borderRightWidth={1}
      borderColor="gray.200"
    >
      <Text raw fontSize="xs" color="gray.600">
        {weekday}
      </Text>
      <Text raw fontWeight="600" color="gray.600">
        {date}
      </Text>
    </Container>
  );
}
