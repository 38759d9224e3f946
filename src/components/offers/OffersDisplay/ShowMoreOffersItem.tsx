/*
 * Draws one pressable in two layouts: a card that fills its space with an arrow above the text, or
 * a row at least 44 high with the text before a chevron. Border, background and label are the same
 * in both.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { useCardAccent } from '@/components/offers/Offer/useCardAccent';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme } from '@/theme';
import { translate } from '@/translations';

/** The button for more offers: a slide of its own, or a row below the cards. */
export function ShowMoreOffersItem({ onPress, asCard = false }: { onPress: () => void; asCard?: boolean }) {
  // Colours the circle and its arrow, which only the card has. The hook runs for the row too, as
  // hooks can't depend on a condition.
  const { colorScheme } = useTheme().components.productCards;
  // Built once, because both layouts use it, on different sides of their icon.
  const text = (
    <Text lineHeight={16} textAlign="center">
      component.club.sales_board.more_offers_card
    </Text>
  );
  // The label is translated here, while the text element is given the key itself.
  return (
    <Touchable
      accessibilityLabel={translate('component.club.sales_board.more_offers_card')}
      onPress={onPress}
      width="100%"
      alignItems="center"
      justifyContent="center"
      bg="white"
      borderWidth={1}
      borderRadius={8}
      borderColor={useCardAccent()}
      {...(asCard ? { flex: 1, gap: 't4', px: 't2' } : { flexDirection: 'row', gap: 't2', py: 't3', minHeight: 44 })}
    >
      {asCard ? (
        <>
          <Container borderRadius={100} p="t2" colorScheme={colorScheme}>
            <AwesomeIcon icon="arrow-right" size="5xl" colorScheme={colorScheme} />
          </Container>
          {text}
        </>
      ) : (
        <>
          {text}
          <AwesomeIcon icon="chevron-right" size="md" />
        </>
      )}
    </Touchable>
  );
}
