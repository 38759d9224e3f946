/*
 * Renders the pill at the top of an offer's card. An ordinary offer shows its kind there, while a
 * flash offer hands the kind to `CountDown` as a title to alternate with the time. When the time
 * is up, the expired text replaces both. Touches pass through to the touchable behind the card.
 */
import { Card } from '@/components/Card/Card';
import { CountDown } from '@/components/offers/CountDown/CountDown';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/theme';
import { useOffer } from './OfferProvider';
import { pointerEvents } from './pointerEvents';
import { headerText } from './wording';

/** The kind of offer. For a flash offer it alternates with the time left. */
export function Header() {
  const { item } = useOffer();
  const { colorScheme } = useTheme().components.productCards;
  const textProps = { colorScheme, fontWeight: '500', textAlign: 'center' } as const;
  // Made once for both cases: as the whole content, or as one of the countdown's views.
  const kind = (
    <Text raw {...textProps}>
      {headerText(item)}
    </Text>
  );

  return (
    <Card borderRadius={100} p="t1" mb="t1" bg={undefined} colorScheme={colorScheme} style={pointerEvents.none}>
      {item.flash ? (
        <CountDown
          until={item.end_time}
          timerTitle={<Text {...textProps}>component.club.offer.header.flash.ends_in</Text>}
          timerStyle={{ fontWeight: '500', fontSize: 12 }}
          offerTypeTitle={kind}
          whenCountDownEnd={<Text {...textProps}>component.club.offer.header.flash.expired.title</Text>}
        />
      ) : (
        kind
      )}
    </Card>
  );
}
