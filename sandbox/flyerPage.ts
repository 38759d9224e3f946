/*
 * Composes a flyer's page as SVG text. `flyerPage` computes the grid and hands each offer's
 * rectangle to `cell`, which places icons, name, benefit and price by fractions of that rectangle,
 * so both page formats share one layout. Long texts shrink in `textBlock` until they fit their
 * band. SVG paints in document order, so backgrounds have to come before what lies on them.
 */
import type { FlyerPageRecord } from './data/clubHome';
import type { OfferRecord } from './data/offers';
import { icon, iconBody, svg, textBlock } from './drawing';

const money = (cents: number) => (cents / 100).toLocaleString('pt-BR', { style: 'currency', currency: 'BRL' });

/** Returns the benefit of an offer in a few words, such as "Leve 6, pague 5". */
function benefit({ type, take, pay, price, discounted_price, ...offer }: OfferRecord) {
  // The order decides which benefit is shown if an offer has several; a rate of 0 counts as none.
  // With a price of 1000 and a discounted price of 750, the last line gives the old price, R$
  // 10,00, and `cell` prints R$ 7,50 in large type.
  if (type === 'takepay') return `Leve ${take}, pague ${pay}`;
  if (offer.additional_points_rate) return `+${offer.additional_points_rate}% em pontos`;
  if (offer.cashback_percentage) return `${offer.cashback_percentage.toLocaleString('pt-BR')}% de cashback`;
  return price && discounted_price ? `de ${money(price)}` : 'Preço de clube';
}

function cell(offer: OfferRecord, x: number, y: number, width: number, height: number, color: string) {
  const [margin, size] = [width * 0.07, height * 0.42];
  // `length` is the number of icons after the cut, so one or two are centred alike. An unknown
  // icon is drawn empty but keeps its space.
  const pictures = (offer.icons ?? []).slice(0, 2).flatMap((name, index, { length }) => {
    const left = x + (width - size * length) / 2 + index * size;
    return icon(iconBody(name) ?? '', left, y + margin, size);
  });
  const band = (middle: number, part: number) => ({
    left: x + margin,
    middle: y + height * middle,
    width: width - margin * 2,
    height: height * part,
  });
  // The bands don't overlap: the name takes 52.5% to 69.5% of the height, the benefit 71% to 79%
  // and the price 79.5% to 96.5%.
  return (
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="24" fill="#ffffff"/>${pictures.join('')}` +
    textBlock(offer.name, band(0.61, 0.17), 26, '#2c2c2c') +
    textBlock(benefit(offer), band(0.75, 0.08), 24, '#6b6b6b') +
    textBlock(money(offer.discounted_price ?? offer.price ?? 0), band(0.88, 0.17), 54, color)
  );
}

/** Draws a flyer's page: a headline above six offers with prices, or above eight on a landscape page. */
export function flyerPage({ title, background, wide }: FlyerPageRecord, offers: OfferRecord[], lastDay: string) {
  const [width, height, columns, rows] = wide ? [1528, 1080, 4, 2] : [1080, 1528, 2, 3];
  const [gap, headerHeight, footerHeight] = [28, 190, 70];
  const cellWidth = (width - gap * (columns + 1)) / columns;
  const cellHeight = (height - headerHeight - footerHeight - gap * (rows - 1)) / rows;
  // Fills row by row and drops offers beyond the grid. A portrait cell is 498 by 404, so index 3
  // lands in the second column and row, at x = 28 + 526 = 554 and y = 190 + 432 = 622.
  const cells = offers
    .slice(0, columns * rows)
    .map((offer, index) =>
      cell(
        offer,
        gap + (index % columns) * (cellWidth + gap),
        headerHeight + Math.floor(index / columns) * (cellHeight + gap),
        cellWidth,
        cellHeight,
        background,
      ),
    );
  const validity = `Ofertas válidas até ${lastDay.split('-').reverse().join('/')}, enquanto durarem os estoques.`;
  const band = (middle: number, bandHeight: number) => ({
    left: gap * 1.5,
    middle,
    width: width - gap * 3,
    height: bandHeight,
  });
  return svg(
    width,
    height,
    `<rect width="100%" height="100%" fill="${background}"/>${cells.join('')}` +
      textBlock(title, band(headerHeight / 2, headerHeight - gap), 76, '#ffffff') +
      textBlock(validity, band(height - footerHeight / 2, footerHeight), 24, '#ffffff'),
  );
}
