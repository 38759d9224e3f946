/*
 * Checks the fallback for a menu button whose icon type is null: in the bar it still gets the
 * glyph with its icon's name.
 */
import { screen } from '@testing-library/react-native';
import { findGlyph } from '@/components/AwesomeIcon/glyphs';
import { renderScreen, sandbox } from '@/testing/app';
import { flagIds, retailerState } from '../../../sandbox/data/retailer';

test('as a tab, a button without an icon type shows its glyph', async () => {
  const buttons = retailerState().menuButtons.map((button) => ({ ...button, icon: 'star', iconType: null }));
  sandbox.do({ action: 'setMenuButtons', buttons });
  await renderScreen('club_home', { flag: flagIds.emporium, unit: 'u-306', store: null });
  const tab = await screen.findByTestId('bottomTabButton_offers_activated');
  // The glyph is a character of text too, so the tab's content is that character followed directly
  // by the title.
  expect(tab).toHaveTextContent(`${findGlyph('star', 'solid').text}Promoções`);
});
