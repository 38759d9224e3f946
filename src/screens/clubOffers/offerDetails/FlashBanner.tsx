/*
 * Announces a flash offer and counts down to its end. The title and the countdown sit in one
 * wrapping row and share a text style; the countdown also receives the text and the snackbar
 * message for when the time is up.
 */
import { Container } from '@/components/Container/Container';
import { CountDown } from '@/components/offers/CountDown/CountDown';
import { Text } from '@/components/Text/Text';
import { useBreakpointValue } from '@/theme';
import { translate } from '@/translations';

export function FlashBanner({ until }: { until: string | null }) {
  // Small enough for one line on phones.
  const fontSize = useBreakpointValue({ base: 'sm', sm: 'lg' });
  // Shared by the title and the texts around the timer; the timer spreads it first and then sets
  // `fontSize` 16, so its size ignores the breakpoint.
  const textStyle = { fontSize, fontWeight: '700', color: 'client.primary.color' } as const;
  return (
    <Container
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="center"
      columnGap="t1"
      p="t2"
      borderRadius={8}
      bg="client.primary.backgroundColor"
    >
      <Text raw {...textStyle}>
        {`${translate('component.club.offer.header.flash.title')} |`}
      </Text>
      <CountDown
        until={until}
        timerTitle={<Text {...textStyle}>component.club.offer.header.flash.ends_in</Text>}
        timerStyle={{ ...textStyle, fontSize: 16 }}
        whenCountDownEnd={<Text {...textStyle}>component.club.offer.header.flash.expired.title</Text>}
        snackBar={{ message: translate('component.club.offer.header.flash.expired.message'), type: 'danger' }}
      />
    </Container>
  );
}
