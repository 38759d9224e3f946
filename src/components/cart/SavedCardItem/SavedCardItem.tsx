/*
 * Renders a card as a pressable row beside a delete button, with a note below once the card has
 * expired. Expiry disables the row but not the button, while `loading` removes the button and is
 * handed on to the row. Both callbacks receive the original `data`, not the number as rewritten
 * for display.
 */
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { ListItem } from '@/components/ListItem/ListItem';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { isCardExpired } from './isCardExpired';
import { SavedCardIcon } from './SavedCardIcon';

export interface SavedCard {
  /**
   * Also ends the row's test ID, as in `paymentType7`.
   */
  id: string;
  brand: string;
  /** Already masked. */
  cardNumber: string;
  image?: string | null;
  /** "MM/yyyy". */
  expirationDate?: string | null;
}

/**
 * Generic, so that the callbacks return the caller's own card type, including fields that
 * `SavedCard` doesn't have.
 */
interface SavedCardItemProps<Card> {
  data: Card;
  onPress: (card: Card) => void;
  onDeletePress: (card: Card) => void;
  loading?: boolean;
}

/** A saved payment card. An expired one can only be deleted. */
export function SavedCardItem<Card extends SavedCard>({
  data,
  onPress,
  onDeletePress,
  loading = false,
}: SavedCardItemProps<Card>) {
  const { id, brand, image } = data;
  // `Text` would parse pairs of asterisks as bold.
  const cardNumber = data.cardNumber.replaceAll('*', '•');
  // Worked out at each render from the current time: "01/2020" counts as expired from 1 February
  // 2020. A missing or unreadable date leaves the row enabled.
  const isExpired = isCardExpired(data.expirationDate);
  // Read out for both buttons; the delete button puts its action in front, so that several cards
  // can be told apart.
  const name = `${brand} ${cardNumber}`;
  return (
    <Container gap="t1">
      {/* The buttons are siblings, because screen readers can't reach a nested one. */}
      <Container
        flexDirection="row"
        alignItems="center"
        gap="t2"
        p="t3"
        borderRadius={8}
        borderWidth={1}
        borderColor={isExpired ? 'danger.color' : 'gray.100'}
      >
        <ListItem
          raw
          title={brand}
          subtitle={cardNumber}
          PrefixComponent={<SavedCardIcon source={image} />}
          testID={`paymentType${id}`}
          accessibilityLabel={name}
          loading={loading}
          disabled={isExpired}
          flex={1}
          onPress={() => onPress(data)}
        />
        {!loading && (
          <IconButton
            iconName="trash-can"
            iconType="regular"
            iconSize="3xl"
            accessibilityLabel={`${translate('screen.checkout.payment_method.confirm_saved_card_delete_title')}: ${name}`}
            onPress={() => onDeletePress(data)}
          />
        )}
      </Container>
      {isExpired && (
        <Text fontWeight="500" color="danger.color">
          screen.checkout.payment_method.card_expired
        </Text>
      )}
    </Container>
  );
}
