import Code128 from 'jsbarcode/bin/barcodes/CODE128/CODE128_AUTO';
import { Path, Svg } from 'react-native-svg';
import { Container } from '@/components/Container/Container';
import { translate } from '@/translations';

const MODULE_WIDTH = 2.8;
/** The quiet zone that a scanner needs on each side, in modules. */
const QUIET_ZONE = 10;
export const BARCODE_HEIGHT = 100;

/**
 * A CODE128 barcode, which shrinks to fit a narrow parent. It's a single path, because views would each be rounded to
 * whole pixels.
 */
export function Barcode({ value }: { value: string }) {
  const code = new Code128(value, {});
  if (!code.valid()) return null;
  const { data } = code.encode();
  const modules = data.length + 2 * QUIET_ZONE;
  const bars = [...data.matchAll(/1+/g)].map(
    ({ index, 0: { length } }) => `M${QUIET_ZONE + index} 0h${length}v1h-${length}z`,
  );

  return (
    <Container
      accessible
      role="img"
      aria-label={translate('accessibility.screen.loyalty_card.barcode')}
      width="100%"
      maxWidth={modules * MODULE_WIDTH}
    >
      <Svg width="100%" height={BARCODE_HEIGHT} viewBox={`0 0 ${modules} 1`} preserveAspectRatio="none">
        <Path d={bars.join('')} fill="#000000" />
      </Svg>
    </Container>
  );
}
