/*
 * Renders the offers section at several window widths and checks how many cards it shows, whether
 * a button for more follows them, and what appears without offers. Each case sets the window's
 * width before it renders, since the layout is worked out from that width.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { examples, offerWith } from '@/components/offers/Offer/examples';
import { renderInScreen } from '@/testing/app';
import { OffersDisplay } from './OffersDisplay';

const [onOfferClick, onSeeMoreClick] = [jest.fn(), jest.fn()];
/**
 * The ids run from "0" to "11", so a press on the card at index 1 must report "1".
 */
const offers = Array.from({ length: 12 }, (_, index) => offerWith({ ...examples.Generic, id: String(index) }));

const renderOffers = (count: number) =>
  renderInScreen(
    <OffersDisplay
      title="Ofertas do Clube"
      offers={offers.slice(0, count)}
      onOfferClick={onOfferClick}
      onSeeMoreClick={onSeeMoreClick}
    />,
  );
const cards = () => screen.queryAllByRole('button', { name: /^café/i });
/**
 * The name has to match in full, so the heading's "Ver mais" button isn't found by mistake.
 */
const moreButton = () => screen.queryByRole('button', { name: 'Ver mais ofertas' });

const setWindowWidth = (width: number) => Dimensions.set({ window: { width, height: 844, scale: 2, fontScale: 1 } });

// Six offers at width 390 already bring the button, because a full page counts as a sign of more;
// eleven at 1200 stay one short of twelve and don't.
test.each([
  [390, 5, 5, false],
  [390, 6, 6, true],
  [390, 12, 6, true],
  [600, 12, 9, true],
  [1200, 11, 11, false],
])(
  'a window %i wide with %i offers shows %i, and a button for more: %s',
  async (width, given, shown, hasMoreButton) => {
    setWindowWidth(width);
    await renderOffers(given);
    expect(cards()).toHaveLength(shown);
    expect(Boolean(moreButton())).toBe(hasMoreButton);
    await fireEvent.press(cards()[1]!);
    expect(onOfferClick).toHaveBeenLastCalledWith('1');
  },
);

test('without offers it says so, and the button for more is disabled', async () => {
  await renderOffers(0);
  expect(screen.getByText('Sem ofertas disponíveis no momento')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Ver mais' })).toBeDisabled();
});
