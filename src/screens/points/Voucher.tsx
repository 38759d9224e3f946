/*
 * Draws a voucher as a paper ticket, with the discount on the left and its price in points on the
 * right. It is built from plain containers: two flexible halves, a column of small dashes as the
 * tear line, and two circles that look like punched holes. Sizes follow the font scale and the
 * length of the amounts, so it fits both a grid cell and a wider card.
 */
import { useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { iconPictures } from '@/resources/images/iconPictures';
import type { Color } from '@/theme';
import { currency } from '@/utils/currency';
import { formatNumber } from '@/utils/formatNumber';
import { plainAmount } from './wording';

/**
 * Asks for just the two fields it draws, so that offered, active and activating vouchers all fit.
 * Null money is shown as 0.
 */
interface VoucherProps {
  voucher: { money: number | null; points: number };
  /** The background behind the ticket, which shows through its notches. */
  bgColor?: Color;
}

const NOTCH = 16;
/**
 * The numbers serve only as React keys; the length of the array sets how many dashes there are.
 */
const DASHES = [0, 1, 2, 3, 4, 5, 6];
const textColor = 'client.primary.color';
const backgroundColor = 'client.primary.backgroundColor';
const half = { flex: 1, alignItems: 'center', justifyContent: 'center', py: 't3' } as const;

/** A ticket in two halves: the discount, and its price in points. */
export function Voucher({ voucher, bgColor = 'backgroundDefault' }: VoucherProps) {
  const { points } = voucher;
  const { fontScale } = useWindowDimensions();
  const money = voucher.money ?? 0;
  // Takes the currency symbol from a formatted zero, as the part before the separator, so that
  // symbol and amount can have different sizes.
  const [symbol] = currency(0).split(' ');
  // A long amount goes below the symbol in a smaller font. 100 is short; 1000 is long for its four
  // characters, and 5.5 for its fraction.
  const isLong = String(money).length > 3 || !Number.isInteger(money);
  // A circle 16 wide, shifted left by 8 to centre it on the tear line. Placed 8 beyond the top or
  // bottom edge, its outer half is cut off by the ticket's `overflow="hidden"`, which leaves a
  // half-round notch.
  const notch = {
    position: 'absolute',
    left: '50%',
    ml: -NOTCH / 2,
    size: NOTCH,
    borderRadius: NOTCH / 2,
    bg: bgColor,
  } as const;

  // The points label changes at five digits: 9999 still uses `points_tag`, while 10000 uses
  // `points_full_tag`.
  return (
    <Container
      flexDirection="row"
      width="100%"
      maxWidth={220 * fontScale}
      minHeight={100}
      alignSelf="center"
      overflow="hidden"
    >
      <Container {...half} bg={backgroundColor} borderTopLeftRadius={8} borderBottomLeftRadius={8}>
        <Container
          flexDirection={isLong ? 'column' : 'row'}
          flexWrap="wrap"
          justifyContent="center"
          alignItems={isLong ? 'center' : 'baseline'}
          columnGap="t1/2"
        >
          <Text raw fontSize="xs" fontWeight="600" color={textColor}>
            {symbol}
          </Text>
          <Text raw fontSize={isLong ? 'xl' : '2xl'} fontWeight="700" color={textColor}>
            {plainAmount(money)}
          </Text>
        </Container>
        <Text fontSize={10} fontWeight="600" color={textColor} textAlign="center">
          component.voucher.discount_tag
        </Text>
      </Container>
      <Container
        {...half}
        bg="white"
        borderTopRightRadius={8}
        borderBottomRightRadius={8}
        border="1px solid gray.300"
        borderLeftWidth={0}
      >
        <Container position="absolute" left={0} top={0} bottom={0} py="t3" justifyContent="space-between">
          {DASHES.map((dash) => (
            <Container key={dash} width={2} height={6} bg={backgroundColor} />
          ))}
        </Container>
        <Image
          source={iconPictures.points_mini_voucher}
          alt=""
          position="absolute"
          top={6}
          right={6}
          size={16}
          style={{ tintColor: 'black' }}
        />
        <Text fontSize="xs" color="gray.600">
          component.voucher.points_for
        </Text>
        <Text fontSize="xs" fontWeight="700" textAlign="center" i18nProps={{ points: formatNumber(points) }}>
          {String(points).length > 4 ? 'component.voucher.points_full_tag' : 'component.voucher.points_tag'}
        </Text>
      </Container>
      <Container {...notch} top={-NOTCH / 2} />
      <Container {...notch} bottom={-NOTCH / 2} />
    </Container>
  );
}
