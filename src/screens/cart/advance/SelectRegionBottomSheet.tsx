/*
 * Lets the shopper pick one of the regions returned for the cart and saves it. The sheet keeps
 * just the id of the choice and looks the region up again on each render, so tiles and button
 * follow the current list. A successful save calls onSaved, where the caller closes the sheet and
 * moves on.
 */
import { useState } from 'react';
import { useSaveCartRegionMutation } from '@/api';
import type { SaveCartDeliveryTypeMutation } from '@/api/types.generated';
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { currency } from '@/utils/currency';

type SavedDeliveryType = NonNullable<SaveCartDeliveryTypeMutation['saveCartDeliveryType']>;
/**
 * One entry of the list that saving the delivery type returns, derived from the generated types so
 * that it changes with them.
 */
export type Region = NonNullable<SavedDeliveryType['availableRegions']>[number];

/**
 * An explicit false blocks a region; null or undefined leaves it selectable.
 */
const isBlocked = ({ isValid }: Region) => isValid === false;

interface SelectRegionProps {
  regions: Region[];
  isOpen: boolean;
  onClose: () => void;
  /**
   * Called after the region was saved, unlike onClose, which also serves a plain dismissal.
   */
  onSaved: () => void;
}

export function SelectRegionBottomSheet({ regions, isOpen, onClose, onSaved }: SelectRegionProps) {
  const { favoriteStore, addressData } = useConsumer();
  const { showUnexpectedError } = useSnackBar();
  const [saveRegion] = useSaveCartRegionMutation();
  // Pressing the chosen tile again sets this back to undefined, which disables the button.
  const [chosenId, setChosenId] = useState<Region['id']>();
  // The cart may have shrunk below the minimum of the region that was chosen last time.
  const chosen = regions.find((region) => region.id === chosenId && !isBlocked(region));

  // An error shows a message and doesn't call onSaved, so the choice is kept and the shopper can
  // press again.
  const [save, isSaving] = useSingleRun(() =>
    saveRegion({
      variables: { regionId: chosen?.id ?? '', storeId: favoriteStore?.ecommerceId ?? '', addressId: addressData?.id },
      onCompleted: onSaved,
      onError: showUnexpectedError,
    }),
  );

  return (
    <BottomSheetNew open={isOpen} onClose={onClose} title="screen.checkout.select_region.title">
      <ScrollView style={{ maxHeight: 340 }}>
        <Container accessibilityRole="radiogroup" gap="t2">
          {regions.map((region) => (
            <RegionTile
              key={region.id}
              region={region}
              isChosen={region === chosen}
              onPress={() => setChosenId(region === chosen ? undefined : region.id)}
            />
          ))}
        </Container>
      </ScrollView>
      <Button mt="t4" disabled={!chosen} loading={isSaving} onPress={save}>
        screen.checkout.select_region.continue
      </Button>
    </BottomSheetNew>
  );
}

/**
 * A blocked region is dimmed, can't be pressed and shows the minimum amount that the cart has to
 * reach. The name is passed raw because it is data, while the other text is a translation key.
 */
const RegionTile = ({ region, isChosen, onPress }: { region: Region; isChosen: boolean; onPress: () => void }) => (
  <Touchable
    accessibilityLabel={undefined}
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={isBlocked(region)}
    opacity={isBlocked(region) ? 0.5 : 1}
    p="t4"
    borderRadius={8}
    borderWidth={1}
    borderColor={isChosen ? 'client.secondary.backgroundColor' : 'gray.300'}
    bg={isChosen ? 'client.secondary.backgroundColor' : 'white'}
    onPress={onPress}
  >
    <Text raw fontWeight="600" color={isChosen ? 'client.secondary.color' : 'gray.800'}>
      {region.name}
    </Text>
    {isBlocked(region) && (
      <Text fontSize="xs" color="danger.color" i18nProps={{ amount: currency(region.minimumAmount) }}>
        screen.checkout.select_region.minimum_purchase_amount
      </Text>
    )}
  </Touchable>
);
