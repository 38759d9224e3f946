/*
 * Shows up to two notes in one info box. The first is read from the favourite store by the name of
 * its field, the second is a translation key. Both go to `Text` in the same way, so a store's own
 * words and a key need no separate branches.
 */
import type { StoreFragment } from '@/api/types.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useConsumer } from '@/state/consumer/ConsumerContext';

interface FlowObservationsProps {
  /** Which of the selected store's notes to show. */
  screenObservation?: keyof Pick<
    StoreFragment,
    | 'customCartObservation'
    | 'observationStepTimePickUp'
    | 'observationStepTimeDelivery'
    | 'observationPaymentPickUp'
    | 'observationPaymentDelivery'
  >;
  /** The translation key of a note that always shows. */
  defaultObservation?: string;
}

/** The notes for a step of a purchase. */
export function FlowObservations({ screenObservation, defaultObservation }: FlowObservationsProps) {
  const { favoriteStore } = useConsumer();
  // The store's note comes first. A missing store, null and '' are all dropped: '' with
  // 'component.button.cancel' leaves one note.
  const notes = [screenObservation && favoriteStore?.[screenObservation], defaultObservation].filter((note) => !!note);
  // Otherwise an empty box with its border and icon would remain.
  if (!notes.length) return null;
  return (
    <Container
      flexDirection="row"
      gap="t3"
      p="t3"
      overflow="hidden"
      borderRadius={8}
      borderWidth={1}
      borderLeftWidth={4}
      borderColor="info.color"
      bg="info.backgroundColor"
    >
      <AwesomeIcon icon="info-circle" color="info.color" />
      <Container flex={1} gap="t2">
        {notes.map((note) => (
          <Text key={note} fontSize="xs" color="info.color">
            {note as string}
          </Text>
        ))}
      </Container>
    </Container>
  );
}
