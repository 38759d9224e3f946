/*
 * Shows the selected variant's name on a button and mounts the sheet of choices at the first
 * press. The same props go on to the sheet, which reports a choice through onChangeVariant; the
 * selection itself stays with the parent, and the only state here is whether the sheet is open.
 */
import { useState } from 'react';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';
import type { VariantChoice } from './VariantSheet';

/**
 * Imported dynamically, and above only as a type, so the sheet's code isn't needed to show the
 * pill.
 */
const VariantSheet = lazyComponent(() => import('./VariantSheet').then(({ VariantSheet }) => VariantSheet));

/** A pill with the selected variant, which opens the list of all. */
export function VariantSelect(props: VariantChoice) {
  // Undefined until it's first opened, so that no card mounts a sheet for nothing.
  const [isOpen, setIsOpen] = useState<boolean>();
  const name = props.selectedVariant?.name ?? '';

  // Closing sets false rather than undefined, so the sheet stays mounted and is told to close
  // through isOpen.
  return (
    <>
      <Touchable
        testID="variantSelect"
        accessibilityLabel={`${translate('component.variant_sheet.title')}: ${name}`}
        alignSelf="flex-start"
        maxWidth="100%"
        minHeight={26}
        flexDirection="row"
        alignItems="center"
        gap="t3/2"
        px="t2"
        bg="white"
        border="1px solid gray.300"
        borderRadius={8}
        hitSlop={8}
        onPress={() => setIsOpen(true)}
      >
        <Text raw capitalize numberOfLines={1} flexShrink={1} fontSize="xs" fontWeight="500">
          {name}
        </Text>
        <AwesomeIcon icon="chevron-down" size={10} color="gray.600" />
      </Touchable>
      {isOpen !== undefined && <VariantSheet {...props} isOpen={isOpen} onClose={() => setIsOpen(false)} />}
    </>
  );
}
