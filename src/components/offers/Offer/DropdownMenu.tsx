/*
 * Shows an offer's menu above the screen, with an item to favourite it and, if it has a link, one
 * to share it. Mounting it requests the offer's details, and the share item is busy until they
 * arrive. The menu is laid out once to learn its size, then placed by that size, the finger and
 * the window, and faded in. A press on an item that isn't busy closes the menu before its action
 * runs, and a press outside just closes it.
 */
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { useAppSaleDetailsQuery } from '@/api';
import { Busy } from '@/components/Busy/Busy';
import { Card } from '@/components/Card/Card';
import { Layer } from '@/components/Layer/Layer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTiming } from '@/hooks/useTiming';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate, type TranslationKey } from '@/translations';
import { useOffer } from './OfferProvider';
import { placeMenu } from './placeMenu';
import { shareLink } from './shareLink';
import { useOfferActions } from './useOfferActions';
import { useShareOffer } from './useShareOffer';
import { nameOf } from './wording';

interface DropdownMenuProps {
  /** The position of the finger in the window. */
  position: readonly [x: number, y: number];
  /**
   * Has to unmount the menu, which keeps no open or closed state itself.
   */
  onClose: () => void;
}

/** The menu of an offer, which a long press opens at the finger. */
export function DropdownMenu({ position, onClose }: DropdownMenuProps) {
  const { item } = useOffer();
  const { handleFavoritePress } = useOfferActions(item);
  const shareOffer = useShareOffer('menu');
  const { showUnexpectedError } = useSnackBar();
  // Only the details say whether the offer may be shared, and with which text.
  const { data, loading } = useAppSaleDetailsQuery({ variables: { appSaleId: item.id } });
  const details = data?.appSale;

  const window = useWindowDimensions();
  // Undefined until the first `onLayout`. A later layout, such as after a change of font size,
  // stores the new size and places the menu again.
  const [size, setSize] = useState<{ width: number; height: number }>();
  // Invisible until it's measured and positioned.
  const opacity = useTiming(size ? 1 : 0, { duration: 150 });

  // Closes first, so that whatever the action shows, such as the share sheet or a message, doesn't
  // appear with the menu still open.
  const closeThen = (action: () => void) => () => {
    onClose();
    action();
  };
  // Presses are ignored while loading, so missing details here mean that the query ended without
  // an offer.
  const shareDetails = () => (details ? void shareOffer(details, 'more') : showUnexpectedError());

  return (
    <Layer onBack={onClose} label={nameOf(item)}>
      <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
      <Animated.View
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.menu, size && placeMenu(position, size, window), { opacity }]}
      >
        <Card px="t0" py="t2" borderRadius={8} shadowProps={{ blur: 12, offsetY: 4 }}>
          <Item
            label={item.favorited ? 'component.club.offer.menu.unfavorite' : 'component.club.offer.menu.favorite'}
            onPress={closeThen(() => handleFavoritePress('menu'))}
          />
          {shareLink(item.id) && (
            <Item label="component.club.offer.menu.share" isBusy={loading} onPress={closeThen(shareDetails)} />
          )}
        </Card>
      </Animated.View>
    </Layer>
  );
}

interface ItemProps {
  label: TranslationKey;
  /**
   * Ignores presses without disabling the item. As `onPress` isn't called, the menu stays open and
   * can be pressed again when loading ends.
   */
  isBusy?: boolean;
  onPress: () => void;
}

const Item = ({ label, isBusy = false, onPress }: ItemProps) => (
  <Touchable
    accessibilityLabel={translate(label)}
    aria-busy={isBusy}
    px="t6"
    py="t3"
    onPress={() => !isBusy && onPress()}
  >
    <Busy busy={isBusy} color="gray.500">
      <Text fontWeight="500" lineHeight={16} color="gray.700">
        {label}
      </Text>
    </Busy>
  </Touchable>
);

const styles = StyleSheet.create({ menu: { position: 'absolute' } });
