/*
 * Shows the header with and without a subtitle; the texts are translation keys.
 */
import { Header } from './Header';

export default {
  title: 'Header',
  component: Header,
  args: { title: 'screen.favorites.title', subtitle: 'screen.favorites.subtitle', px: 't12' },
};

export const Basic = {};
/**
 * `subtitle` has to be unset explicitly, or the story would inherit the one above.
 */
export const TitleOnly = { args: { title: 'screen.economizer.header.title', subtitle: undefined, px: 't2' } };
