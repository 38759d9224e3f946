/*
 * Shows the prizes of a raffle as cards in two columns, below a line about the next draw. The
 * wording, order and outcome come from the helpers in draws, while this code adds the shopper and
 * the current day. Pressing the card of a given prize compares the shopper's document number with
 * the winners and stores the result in the raffle detail context, and that opens the result sheet.
 */
import { ME_QUERY } from '@/api';
import { useRefetchActive } from '@/client/useRefetchActive';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useToday } from '@/hooks/useToday';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate, type TranslationKey } from '@/translations';
import { Picture, PictureOverlay } from '../Picture';
import { earliestFirst, nextDraw, overlayOf, formatDate, resultOf, type Prize } from './draws';
import { useRaffleDetail } from './RaffleDetailProvider';

const textColor = 'client.primary.color';

export function Prizes({ prizes }: { prizes: readonly Prize[] }) {
  // The whole list is passed on, including prizes without a picture, which get no card in the grid
  // below. Such a prize can still supply the next date. Without a dated prize that awaits its draw
  // there is no line at all.
  const next = nextDraw(prizes);
  return (
    <Container flexGrow={1} bg="client.primary.backgroundColor" px="t3" pt="t5" pb="t10">
      <Text role="heading" fontSize="xl" fontWeight="700" color={textColor} textAlign="center">
        screen.raffle_details.prizes.title
      </Text>
      {next && <Text raw mt="t1" color={textColor} textAlign="center">{`${next.label} **${next.date}**`}</Text>}
      <Container flexDirection="row" flexWrap="wrap" justifyContent="center" mt="t3">
        {earliestFirst(prizes)
          .filter(({ image_url }) => image_url)
          .map((prize) => (
            <Container key={prize._id} width="50%" p="t1">
              <PrizeCard prize={prize} />
            </Container>
          ))}
      </Container>
    </Container>
  );
}

function PrizeCard({ prize }: { prize: Prize }) {
  const { consumerData } = useConsumer();
  const { onToggleResultSheetOpen } = useRaffleDetail();
  const { showUnexpectedWarning } = useSnackBar();
  // Repeats the query for the shopper's own record, which showResult needs for the document
  // number.
  const refetchConsumer = useRefetchActive([ME_QUERY]);
  // Being logged in doesn't guarantee that the shopper's record has loaded, so the callback
  // handles both cases.
  const showResult = useLoggedinAction(() => {
    if (consumerData) return onToggleResultSheetOpen(true, resultOf(prize.winners, consumerData.documentNo));
    // Without the shopper's record even the winner would be told that they lost.
    showUnexpectedWarning();
    // The refetch runs in the background and doesn't open the sheet when it ends. The shopper has
    // to press the card again once the record is there.
    void refetchConsumer();
  });
  // The current day is passed in, which keeps overlayOf free of the clock. An undefined overlay
  // leaves the picture uncovered, as for a prize that awaits its draw on another day.
  const overlay = overlayOf(prize, useToday());

  return (
    // Until a prize is given, nobody has won or lost it.
    <Touchable
      accessibilityLabel={undefined}
      disabled={prize.status !== 'GIVEN'}
      flexGrow={1}
      bg="white"
      borderRadius={8}
      overflow="hidden"
      pressedOpacity={0.8}
      onPress={showResult}
    >
      <Picture url={prize.image_url} resizeMode="cover" notFoundSize={70} style={{ aspectRatio: 1.5 }}>
        {overlay && (
          <PictureOverlay bg="rgba(0, 0, 0, 0.8)" gap="t1">
            <Text raw fontSize="xs" color="white" textAlign="center">
              {overlay.title}
            </Text>
            <Container width={32} height={1} bg="white" />
            <Text raw fontSize="xs" fontWeight="700" color="white" textAlign="center">
              {overlay.description}
            </Text>
          </PictureOverlay>
        )}
      </Picture>
      <Container p="t2" gap="t1">
        <Text raw fontWeight="700" color="client.primary.backgroundColor" textAlign="center">
          {prize.title}
        </Text>
        <DateLine label="screen.raffle_details.prizes.date_label.single" date={prize.raffle_date} />
        <Container>
          <DateLine label="screen.raffle_details.prizes.date_label.eligible_for" date={prize.eligibility_start_date} />
          <DateLine label="screen.raffle_details.prizes.date_label.to" date={prize.eligibility_end_date} />
        </Container>
      </Container>
    </Touchable>
  );
}

/**
 * A null date renders nothing, so a prize may have just one end of its eligibility period, or
 * neither, without leaving a bare label on the card.
 */
const DateLine = ({ label, date }: { label: TranslationKey; date: string | null }) =>
  date ? (
    <Text raw fontSize={11} color="gray.600" textAlign="center">{`${translate(label)} **${formatDate(date)}**`}</Text>
  ) : null;
