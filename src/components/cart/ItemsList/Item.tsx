/*
 * Draws one line of a cart or an order: the picture, the name with its variant, and the three
 * amounts. The texts arrive ready-made from textsOf, which settles the differences between the two
 * kinds of line, so the layout here needn't know which one it has. Amount lays out a label above
 * its value and lets the row wrap when space runs out.
 */
import { Container } from '@/components/Container/Container';
import { ImageOrNotFound } from '@/components/ImageOrNotFound/ImageOrNotFound';
import { FlexFill } from '@/components/FlexFill/FlexFill';
import { Tag } from '@/components/Tag/Tag';
import { Text, type TextProps } from '@/components/Text/Text';
import { translate } from '@/translations';
import { textsOf, type ListedLine } from './line';

/** Only changes first letters, so that "UHT" and "Coca-Cola" stay as they are. */
const withCapitals = (name: string) => name.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

/**
 * Sizes both the frame and the image, so that the names line up whether or not there's a picture.
 */
const PICTURE_SIZE = 65.41;

export function Item({ item }: { item?: ListedLine }) {
  // A line without its product draws nothing, even if an order still has a name for it.
  if (!item?.product) return null;
  const { name, variant, unit, quantity, price, subtotal } = textsOf(item);

  // A missing name gets a translated substitute, and an empty variant no tag. The tag's least
  // width grows with the text, by 15 per character up to 10 characters and by 8 beyond: "Fatiado"
  // gets 7 × 15 = 105, a text of 12 characters 96. An empty unit selects the price label per
  // piece, any other the label that takes the unit.
  return (
    <Container flexDirection="row" gap="t2">
      <Container width={PICTURE_SIZE} height={PICTURE_SIZE} alignItems="center" justifyContent="center">
        <ImageOrNotFound url={item.product.image} resizeMode="contain" size={PICTURE_SIZE} notFoundSize={34} />
      </Container>
      <Container flex={1} gap="t2">
        <Container flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="t2">
          <Text raw color="gray.500" fontWeight="500" lineHeight={20} flexShrink={1}>
            {withCapitals(name ?? translate('component.items_list.product_without_name'))}
          </Text>
          {variant ? (
            <Tag size="xs" minHeight={15} minWidth={variant.length * (variant.length > 10 ? 8 : 15)}>
              {variant}
            </Tag>
          ) : null}
        </Container>
        <Container flexDirection="row" flexWrap="wrap" columnGap="t1/2" rowGap="t2">
          <Amount baseWidth={73} label="component.items_list.item_quantity_label" value={quantity} />
          <Amount
            label={
              unit
                ? 'component.items_list.item_price_label_custom_measurement_unit'
                : 'component.items_list.item_price_label_un'
            }
            i18nProps={{ unit }}
            value={price}
          />
          <Amount
            label="component.items_list.item_subtotal_label"
            labelWeight="600"
            fontWeight="600"
            value={subtotal}
          />
        </Container>
      </Container>
    </Container>
  );
}

interface AmountProps extends Pick<TextProps, 'i18nProps' | 'fontWeight'> {
  /**
   * A translation key, whereas the value is shown raw because it's already formatted.
   */
  label: string;
  /**
   * Separate from fontWeight, which only affects the value.
   */
  labelWeight?: TextProps['fontWeight'];
  value: string;
  /** The width of its longest word at the default font size. */
  baseWidth?: number;
}

/** Three of them share a row, as long as their texts fit. */
const Amount = ({ label, labelWeight, i18nProps, value, fontWeight = '500', baseWidth = 58 }: AmountProps) => (
  <FlexFill baseWidth={baseWidth}>
    <Text fontSize="xs" color="gray.600" fontWeight={labelWeight} i18nProps={i18nProps}>
      {label}
    </Text>
    <Text raw fontSize="xs" fontWeight={fontWeight}>
      {value}
    </Text>
  </FlexFill>
);
