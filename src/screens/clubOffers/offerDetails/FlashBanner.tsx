import { Container } from '@/components/Container/Container';
import { CountDown } from '@/components/CountDown/CountDown';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';

const look = { fontSize: 'lg', fontWeight: '700', color: 'client.primary.color' } as const;

export const FlashBanner = ({ until }: { until: string | null }) => (
  <Container
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="center"
    columnGap="t1"
    p="t2"
    borderRadius={8}
    bg="client.primary.backgroundColor"
  >
    <Text raw {...look}>
      {`${translate('component.club.offer.header.flash.title')} |`}
    </Text>
    <CountDown
      until={until}
      timerTitle={<Text {...look}>component.club.offer.header.flash.ends_in</Text>}
      timerStyle={{ ...look, fontSize: 16 }}
      whenCountDownEnd={<Text {...look}>component.club.offer.header.flash.expired.title</Text>}
      snackBar={{ message: translate('component.club.offer.header.flash.expired.message'), type: 'danger' }}
    />
  </Container>
);
