/*
 * Shows the remark on the product's cart line, or a button to add one, and opens a sheet to edit
 * it. The remark is read from the cart line in the product's context and saved through the cart's
 * actions, so no copy of it is kept here. The only local state is whether the sheet is open, which
 * also decides when the sheet's code is loaded.
 */
import { useState } from 'react';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useCartActions } from '@/state/cart/CartContext';
import { translate } from '@/translations';
import { useProductDetails } from './ProductDetailsProvider';

/**
 * `lazyComponent` gets a promise of the component itself, hence the step that picks it from the
 * module.
 */
const RemarkSheet = lazyComponent(() =>
  import('@/components/cart/RemarkSheet/RemarkSheet').then(({ RemarkSheet }) => RemarkSheet),
);

/**
 * Shared by the remark and by the button that adds one, so that both line up alike.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 't2' } as const;
const icon = <AwesomeIcon icon="message" type="regular" size="md" color="gray.600" />;

/** The shopper's remark to the store about this product, while it's in the cart. */
export function CartItemRemarks() {
  // Undefined while the product isn't in the cart. There's no line then to attach a remark to.
  const { cartItem } = useProductDetails();
  const { onSetItemRemarks } = useCartActions();
  // Undefined until it's first opened: only then is the sheet's code loaded.
  const [isOpen, setIsOpen] = useState<boolean>();
  // Must stay below the hooks, since React needs the same hooks to run on every render, with or
  // without a cart line.
  if (!cartItem) return null;

  const open = () => setIsOpen(true);
  // Serves both the sheet and the clear button. An empty remark clears it, after which the button
  // to add one returns.
  const save = (remarks: string) => onSetItemRemarks({ cartItemId: cartItem.id, remarks });
  // The clear button lies over the remark's corner as a sibling, not inside the touchable, so
  // pressing it doesn't open the sheet too. The wide padding on the right keeps the text from
  // running beneath it. Once opened, the sheet stays mounted with `isOpen` false.
  return (
    <Container>
      {cartItem.remarks ? (
        <>
          <Touchable
            accessibilityLabel={undefined}
            gap="t1"
            p="t3"
            pr="t12"
            bg="gray.300"
            borderRadius={8}
            onPress={open}
          >
            <Container {...row}>
              {icon}
              <Text raw flex={1} fontSize="md">{`"${cartItem.remarks}"`}</Text>
            </Container>
            <Text fontSize="xs" color="gray.700">
              screen.cart.item_remark
            </Text>
          </Touchable>
          <IconButton
            accessibilityLabel={translate('screen.product_details.clear_remark')}
            iconName="xmark"
            position="absolute"
            top={0}
            right={0}
            size={44}
            onPress={() => save('')}
          />
        </>
      ) : (
        <Touchable
          accessibilityLabel={translate('screen.cart.add_remark')}
          {...row}
          justifyContent="center"
          minHeight={48}
          border="1px solid gray.600"
          borderRadius={8}
          onPress={open}
        >
          {icon}
          <Text fontSize="md" fontWeight="500" color="gray.600">
            screen.cart.add_remark
          </Text>
        </Touchable>
      )}
      {isOpen !== undefined && (
        <RemarkSheet
          isOpen={isOpen}
          previousRemark={cartItem.remarks ?? ''}
          placeholder={translate('screen.cart.remark_placeholder')}
          onClose={() => setIsOpen(false)}
          onSave={save}
        />
      )}
    </Container>
  );
}
