import Code128 from 'jsbarcode/bin/barcodes/CODE128/CODE128_AUTO';
import { Path, Svg } from 'react-native-svg';
import { Container } from '@/components/Container/Container';
import { translate } from '@/translations';

const MODULE = 2.8;
/** The blank modules that a scanner needs on each side. */
const QUIET = 10;
export const BARCODE_HEIGHT = 100;

/** CODE128, narrower only where its place is. One path: bars made of views are rounded each by itself. */
export function Barcode({ value }: { value: string }) {
  const code = new Code128(value, {});
  if (!code.valid()) return null;
  const { data } = code.encode();
  const modules = data.length + 2 * QUIET;
  const bars = [...data.matchAll(/1+/g)].map(
    ({ index, 0: { length } }) => `M${QUIET + index} 0h${length}v1h-${length}z`,
  );

  return (
    <Container
      accessible
      role="img"
      aria-label={translate('accessibility.screen.loyalty_card.barcode')}
      width="100%"
      maxWidth={modules * MODULE}
    >
      <Svg width="100%" height={BARCODE_HEIGHT} viewBox={`0 0 ${modules} 1`} preserveAspectRatio="none">
        <Path d={bars.join('')} fill="#000000" />
      </Svg>
    </Container>
  );
}
