/*
 * Storybook entries for `ButtonBox`: the default export holds the shared args, and the named
 * exports override the ones they vary.
 */
import { ButtonBox } from './ButtonBox';

export default {
  title: 'ButtonBox',
  component: ButtonBox,
  args: { leftIcon: 'house', textBefore: 'Entregar em', title: 'Rua das Acácias, 120', textAfter: 'Centro, Vila Nova' },
  argTypes: { onPress: { action: 'pressed the box' } },
};

export const Basic = {};
export const Large = { args: { titleSize: 'lg', leftIcon: 'store' } };
export const Warning = { args: { color: 'warning', leftIcon: 'location-dot', warningText: 'Ative a localização' } };
/**
 * With `onPress` undefined the box is disabled and loses its arrow.
 */
export const ReadOnly = { args: { onPress: undefined, showBorder: false } };
