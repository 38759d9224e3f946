/*
 * Shows the button as a bare icon, with a label, and as a chip in both of its states.
 */
import { IconButton } from './IconButton';

export default {
  title: 'IconButton',
  component: IconButton,
  args: { iconName: 'xmark', accessibilityLabel: 'Fechar' },
  argTypes: { onPress: { action: 'pressed the icon' } },
};

/**
 * Removes the inherited "Fechar", which would otherwise take precedence over the visible label as
 * the accessible name.
 */
const labelled = { accessibilityLabel: undefined };
const chip = { ...labelled, variant: 'form', iconName: 'house', label: 'screen.address_form.home' };

export const Basic = {};
export const WithLabel = {
  args: { ...labelled, iconName: 'chevron-left', label: 'component.button.back', color: 'gray.800' },
};
/**
 * The chip sets no colours, so both chip stories show the component's own.
 */
export const Chip = { args: chip };
export const ActiveChip = { args: { ...chip, active: true } };
